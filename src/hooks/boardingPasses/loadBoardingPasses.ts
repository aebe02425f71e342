import {
  findCheckedInPassengers,
  findJourney,
  findSameJourney,
  isAnybodyCheckedIn,
  isBalanceDue,
} from '@/model/questions';
import type { Booking, BookingJourney } from '@/model/records';
import { noop, sleep } from '@/model/utilities';
import { networkState } from '@/platform/networkState';
import { convertErrorToLoggerEvent, logger } from '@/services/logger';
import type { NavigationIdentifier, RouteParams } from '@/state';

import { BookingNotFound } from '../bookings/bookingErrors';
import { readOwnBooking } from '../bookings/ownBooking';
import { reloadBooking } from '../bookings/retrieveBooking';
import { getSavedBooking, isInStateOutdated } from '../bookings/savedBooking';
import { findStoredBooking } from '../bookings/storedBookings';
import { isBoardingOvertaken } from '../bookings/unsavedChanges';
import { fetchRulesIfPossible } from '../businessRules/businessRules';
import type { BookedJourney } from '../eligibility/boardingPassPassengers';
import { leaveOutUnpaidExtras } from '../eligibility/unpaidExtras';
import { fetchTripNews } from '../flights/tripNews';
import { outdateCards } from '../trips/cardAge';
import { getBoardingPasses, recallBoardingPasses } from './boardingPass';
import type { BoardingPassDetails } from './boardingPassDetails';
import type { PassFailure } from './issuedPasses';
import { selectViewablePasses, type ViewablePasses } from './viewablePasses';

export type WantedPasses = RouteParams[typeof NavigationIdentifier.BoardingPassScreen];

/** How long the traveller waits for the airline while the phone holds everybody's pass. */
const PATIENCE_MS = 1000;

/** The same while somebody's pass is missing. */
const LONGER_PATIENCE_MS = 5000;

/** How long passes that have come wait for the airline's rules, which tell whose can be shown. */
const RULES_PATIENCE_MS = 2000;

let latestLoad: Promise<unknown> = Promise.resolve();

/** The page needs its booking in state for so long. What nobody has asked for waits. */
export const untilPageHasPasses = () => latestLoad.catch(noop);

/**
 * Loads the passes of a journey for their page. `show` is called each time there is something newer to show:
 *
 * 1. the passes that the phone holds, when the airline is slow;
 * 2. those that the airline issues now, or without an answer again those that the phone holds;
 * 3. the same with the newest times of the flights.
 *
 * It fails when somebody's pass could not be had; those of the others show nevertheless.
 */
export function loadBoardingPasses(
  wanted: WantedPasses,
  show: (passes: ViewablePasses) => void,
): Promise<void> {
  const load = loadAndShow(wanted, show);
  latestLoad = load;
  return load;
}

async function loadAndShow(wanted: WantedPasses, show: (passes: ViewablePasses) => void) {
  // Since the page was opened, others may have checked in.
  const booking = (await findStoredBooking(wanted.booking.recordLocator)) ?? wanted.booking;
  const { journeyKey = wanted.journeyKey } = findSameJourney(booking, wanted) ?? {};
  const newlyWanted = { ...wanted, booking, journeyKey };
  const stored = await findStoredPasses(newlyWanted);
  if ((await networkState.isOnline()) === false) {
    if (!stored) throw new Error('No boarding pass is stored');
    return show(stored.viewable);
  }

  // A check-in hands on its rules, and has just stored the passes.
  const patience = wanted.businessRules ? 0 : PATIENCE_MS;
  const showStored = () => {
    // With no pass at all, the page sends everybody to an agent: that may not be true of those whose pass is missing.
    if (stored?.isComplete || stored?.viewable.passes.length) show(stored.viewable);
  };
  const showingStored = setTimeout(showStored, stored?.isComplete ? patience : LONGER_PATIENCE_MS);
  const { viewable, newest, failure } = await fetchPasses(newlyWanted, stored)
    .catch((error: unknown) => {
      if (!stored) throw error;
      logFailure(error);
      return leaveAsStored(stored);
    })
    .finally(() => clearTimeout(showingStored));
  // The page that led here still offers a pass.
  if (viewable.loss) outdateCards();
  show(viewable);
  const showingNewest = newest.then(show);
  if (failure) throw failure.error;
  await showingNewest;
}

type StoredPasses = NonNullable<Awaited<ReturnType<typeof findStoredPasses>>>;

interface LoadedPasses {
  viewable: ViewablePasses;
  /** The same with the newest times of the flights. */
  newest: Promise<ViewablePasses>;
  /** Of somebody whose pass the phone does not hold either. */
  failure?: PassFailure;
}

const leaveAsStored = ({ viewable, fetchTimes }: StoredPasses): LoadedPasses => ({
  viewable,
  newest: fetchTimes(),
});

async function findStoredPasses({ booking, journeyKey, businessRules }: WantedPasses) {
  const journey = findJourney(booking, journeyKey);
  const passes = journey ? await recallBoardingPasses(booking, journey) : [];
  if (!journey || passes.length === 0) return undefined;
  const booked = { booking, journey, businessRules };
  return {
    viewable: selectViewablePasses(passes, booked),
    isComplete: hasPassForEverybody(passes, booked),
    async fetchTimes() {
      await fetchTripNews({ booking, connectedJourneys: [journey] });
      return selectViewablePasses(await recallBoardingPasses(booking, journey), booked);
    },
  };
}

/** Somebody may have checked in since the passes were stored. */
const hasPassForEverybody = (
  passes: readonly BoardingPassDetails[],
  { booking, journey }: BookedJourney,
): boolean =>
  journey.segments.every(segment =>
    findCheckedInPassengers([segment], booking).every(({ passengerKey }) =>
      passes.some(
        pass =>
          pass.passengerKey === passengerKey &&
          pass.departureStation === segment.designator?.origin,
      ),
    ),
  );

const FLIGHT_GONE: ViewablePasses = { passes: [], passengerCount: 0, loss: 'flightGone' };

async function fetchPasses(
  wanted: WantedPasses,
  stored: StoredPasses | undefined,
): Promise<LoadedPasses> {
  const askingForRules = fetchRulesIfPossible(wanted.booking.recordLocator);
  const inState = await renewBooking(wanted, stored?.isComplete);
  if (stored && !inState) return leaveAsStored(stored);
  const journey = inState && findSameJourney(inState, wanted);
  if (!journey) return { viewable: FLIGHT_GONE, newest: Promise.resolve(FLIGHT_GONE) };

  const { passes, newest, failures } = await getBoardingPasses(inState, journey);
  // Nobody misses the flight because the rules cannot be had: then the passes show as they do without a network.
  const newestRules = await Promise.race([askingForRules, sleep(RULES_PATIENCE_MS)]);
  const booked = {
    booking: await leaveOutUnpaidExtras(inState),
    journey,
    businessRules: newestRules ?? wanted.businessRules,
  };
  const select = (issued: readonly BoardingPassDetails[]) => selectViewablePasses(issued, booked);
  return {
    viewable: select(passes),
    newest: newest.then(select),
    failure: failures.find(
      ({ passenger }) => !passes.some(pass => pass.passengerKey === passenger.passengerKey),
    ),
  };
}

/**
 * The airline issues passes for the booking in state alone, and the newest one tells who is checked in. Nothing when the phone
 * holds every pass, and a seat in state is still to be paid: the airline would issue a pass with that seat.
 */
async function renewBooking(
  wanted: WantedPasses,
  isEveryPassHeld = false,
): Promise<Booking | undefined> {
  const { booking, journeyKey } = wanted;
  try {
    const inState = await readOwnBooking(booking.recordLocator ?? '');
    // A retrieval would drop what the traveller has added and not paid yet. Only another flight or seat, chosen in place of
    // the saved one, is given up: boarding goes first.
    const isWanted = inState && !isInStateOutdated() && isBalanceDue(inState);
    const isSpared = isWanted && !(await isBoardingOvertaken(inState));
    const unpaid = isSpared && findSameJourney(inState, wanted);
    if (unpaid && hasSavedSeats(unpaid, wanted)) return inState;
    return unpaid && isEveryPassHeld ? undefined : await reloadBooking(booking);
  } catch (error) {
    const isCheckedIn = isAnybodyCheckedIn(findJourney(booking, journeyKey)?.segments ?? []);
    if (error instanceof BookingNotFound || !isCheckedIn) throw error;
    // Probably it is in state all the same, as it is after a check-in. If not, the airline's answer tells.
    logFailure(error);
    return booking;
  }
}

function hasSavedSeats(journey: BookingJourney, wanted: WantedPasses): boolean {
  const saved = getSavedBooking(wanted.booking.recordLocator) ?? wanted.booking;
  return listSeats(journey) === listSeats(findSameJourney(saved, wanted));
}

const listSeats = (journey: BookingJourney | undefined) =>
  journey?.segments
    .flatMap(({ passengerSegment }) => passengerSegment.flatMap(({ seats }) => seats))
    .map(({ unitDesignator }) => unitDesignator)
    .join();

const logFailure = (error: unknown) =>
  logger.log(convertErrorToLoggerEvent('loadBoardingPasses', error));
