import {
  findCheckedInPassengers,
  findJourney,
  findSameJourney,
  isAnyPassengerCheckedIn,
  isBalanceDue,
} from '@/model/bookings';
import type { Booking, BookingJourney } from '@/model/records';
import { noop, sleep } from '@/model/utilities';
import { networkState } from '@/platform/networkState';
import { convertErrorToLoggerEvent, logger } from '@/services/logger';
import type { NavigationIdentifier, RouteParams } from '@/state';

import { BookingNotFound } from '../bookings/bookingErrors';
import { findBookingIfInState } from '../bookings/withExpectedBooking';
import { reloadBooking } from '../bookings/retrieveBooking';
import { getSavedBooking, isInStateBookingOutdated } from '../bookings/savedBooking';
import { findStoredBooking } from '../bookings/storedBookings';
import { isBoardingDataOutdated } from '../bookings/unsavedChanges';
import { fetchRulesIfPossible } from '../businessRules/businessRules';
import type { BookedJourney } from '../eligibility/boardingPassPassengers';
import { omitUnpaidExtras } from '../eligibility/unpaidExtras';
import { fetchTripUpdates } from '../flights/tripUpdates';
import { markCardsOutdated } from '../trips/cardAge';
import { getBoardingPasses, getStoredPassDetails } from './getBoardingPasses';
import type { BoardingPassDetails } from './boardingPassDetails';
import type { PassFailure } from './refreshPasses';
import { selectViewablePasses, type ViewablePasses } from './viewablePasses';

export type BoardingPassParams = RouteParams[typeof NavigationIdentifier.BoardingPassScreen];

/** How long the traveller waits for the airline while the phone holds everybody's pass. */
const SHOW_STORED_AFTER_MS = 1000;

/** The same while somebody's pass is missing. */
const SHOW_INCOMPLETE_AFTER_MS = 5000;

/** How long passes that have come wait for the airline's rules, which tell whose can be shown. */
const RULES_TIMEOUT_MS = 2000;

let latestLoad: Promise<unknown> = Promise.resolve();

/** The page needs its booking in state for so long. What nobody has asked for waits. */
export const waitForPassesPage = () => latestLoad.catch(noop);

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
  params: BoardingPassParams,
  show: (passes: ViewablePasses) => void,
): Promise<void> {
  const load = loadAndShow(params, show);
  latestLoad = load;
  return load;
}

async function loadAndShow(params: BoardingPassParams, show: (passes: ViewablePasses) => void) {
  // Since the page was opened, others may have checked in.
  const booking = (await findStoredBooking(params.booking.recordLocator)) ?? params.booking;
  const { journeyKey = params.journeyKey } = findSameJourney(booking, params) ?? {};
  const currentParams = { ...params, booking, journeyKey };
  const stored = await findStoredPasses(currentParams);
  if ((await networkState.isOnline()) === false) {
    if (!stored) throw new Error('No boarding pass is stored');
    return show(stored.viewable);
  }

  // A check-in hands on its rules, and has just stored the passes.
  const showStoredAfterMs = params.businessRules ? 0 : SHOW_STORED_AFTER_MS;
  const showStored = () => {
    // With no pass at all, the page sends everybody to an agent: that may not be true of those whose pass is missing.
    if (stored?.isComplete || stored?.viewable.passes.length) show(stored.viewable);
  };
  const storedPassesTimer = setTimeout(
    showStored,
    stored?.isComplete ? showStoredAfterMs : SHOW_INCOMPLETE_AFTER_MS,
  );
  const { viewable, updatedPasses, failure } = await fetchPasses(currentParams, stored)
    .catch((error: unknown) => {
      if (!stored) throw error;
      logFailure(error);
      return keepStoredPasses(stored);
    })
    .finally(() => clearTimeout(storedPassesTimer));
  // The page that led here still offers a pass.
  if (viewable.loss) markCardsOutdated();
  show(viewable);
  const showingNewest = updatedPasses.then(show);
  if (failure) throw failure.error;
  await showingNewest;
}

type StoredPasses = NonNullable<Awaited<ReturnType<typeof findStoredPasses>>>;

interface LoadedPasses {
  viewable: ViewablePasses;
  /** The same with the newest times of the flights. */
  updatedPasses: Promise<ViewablePasses>;
  /** Of somebody whose pass the phone does not hold either. */
  failure?: PassFailure;
}

const keepStoredPasses = ({ viewable, fetchTimes }: StoredPasses): LoadedPasses => ({
  viewable,
  updatedPasses: fetchTimes(),
});

async function findStoredPasses({ booking, journeyKey, businessRules }: BoardingPassParams) {
  const journey = findJourney(booking, journeyKey);
  const passes = journey ? await getStoredPassDetails(booking, journey) : [];
  if (!journey || passes.length === 0) return undefined;
  const booked = { booking, journey, businessRules };
  return {
    viewable: selectViewablePasses(passes, booked),
    isComplete: hasAllPasses(passes, booked),
    async fetchTimes() {
      await fetchTripUpdates({ booking, connectedJourneys: [journey] });
      return selectViewablePasses(await getStoredPassDetails(booking, journey), booked);
    },
  };
}

/** Somebody may have checked in since the passes were stored. */
const hasAllPasses = (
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
  params: BoardingPassParams,
  stored: StoredPasses | undefined,
): Promise<LoadedPasses> {
  const rulesRequest = fetchRulesIfPossible(params.booking.recordLocator);
  const inState = await refreshBooking(params, stored?.isComplete);
  if (stored && !inState) return keepStoredPasses(stored);
  const journey = inState && findSameJourney(inState, params);
  if (!journey) return { viewable: FLIGHT_GONE, updatedPasses: Promise.resolve(FLIGHT_GONE) };

  const { passes, updatedPasses, failures } = await getBoardingPasses(inState, journey);
  // Nobody misses the flight because the rules cannot be had: then the passes show as they do without a network.
  const latestRules = await Promise.race([rulesRequest, sleep(RULES_TIMEOUT_MS)]);
  const booked = {
    booking: await omitUnpaidExtras(inState),
    journey,
    businessRules: latestRules ?? params.businessRules,
  };
  const select = (issued: readonly BoardingPassDetails[]) => selectViewablePasses(issued, booked);
  return {
    viewable: select(passes),
    updatedPasses: updatedPasses.then(select),
    failure: failures.find(
      ({ passenger }) => !passes.some(pass => pass.passengerKey === passenger.passengerKey),
    ),
  };
}

/**
 * The airline issues passes for the booking in state alone, and the newest one tells who is checked in. Nothing when the phone
 * holds every pass, and a seat in state is still to be paid: the airline would issue a pass with that seat.
 */
async function refreshBooking(
  params: BoardingPassParams,
  areAllPassesStored = false,
): Promise<Booking | undefined> {
  const { booking, journeyKey } = params;
  try {
    const inState = await findBookingIfInState(booking.recordLocator ?? '');
    // A retrieval would drop what the traveller has added and not paid yet. Only another flight or seat, chosen in place of
    // the saved one, is given up: boarding goes first.
    const hasUnpaidChanges = inState && !isInStateBookingOutdated() && isBalanceDue(inState);
    const areChangesKept = hasUnpaidChanges && !(await isBoardingDataOutdated(inState));
    const unpaid = areChangesKept && findSameJourney(inState, params);
    if (unpaid && hasSavedSeats(unpaid, params)) return inState;
    return unpaid && areAllPassesStored ? undefined : await reloadBooking(booking);
  } catch (error) {
    const isCheckedIn = isAnyPassengerCheckedIn(findJourney(booking, journeyKey)?.segments ?? []);
    if (error instanceof BookingNotFound || !isCheckedIn) throw error;
    // Probably it is in state all the same, as it is after a check-in. If not, the airline's answer tells.
    logFailure(error);
    return booking;
  }
}

function hasSavedSeats(journey: BookingJourney, params: BoardingPassParams): boolean {
  const saved = getSavedBooking(params.booking.recordLocator) ?? params.booking;
  return listSeats(journey) === listSeats(findSameJourney(saved, params));
}

const listSeats = (journey: BookingJourney | undefined) =>
  journey?.segments
    .flatMap(({ passengerSegment }) => passengerSegment.flatMap(({ seats }) => seats))
    .map(({ unitDesignator }) => unitDesignator)
    .join();

const logFailure = (error: unknown) =>
  logger.log(convertErrorToLoggerEvent('loadBoardingPasses', error));
