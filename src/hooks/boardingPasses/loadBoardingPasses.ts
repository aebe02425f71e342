import {
  findCheckedInPassengers,
  findJourney,
  isAnybodyCheckedIn,
  isBalanceDue,
} from '@/model/questions';
import type { Booking, BusinessRulesByRecordLocator } from '@/model/records';
import { sleep } from '@/model/utilities';
import { networkState } from '@/platform/networkState';
import { convertErrorToLoggerEvent, logger } from '@/services/logger';

import { BookingNotFound, BookingRefused } from '../bookings/bookingErrors';
import { readOwnBooking } from '../bookings/ownBooking';
import { reloadBooking } from '../bookings/retrieveBooking';
import { getStoredBookings } from '../bookings/storedBookings';
import { fetchRulesIfPossible } from '../businessRules/businessRules';
import { fetchTripNews } from '../flights/tripNews';
import { getBoardingPasses, getStoredBoardingPasses } from './boardingPass';
import type { BoardingPassDetails } from './boardingPassDetails';
import { selectViewablePasses, type ViewablePasses } from './viewablePasses';

export interface WantedPasses {
  booking: Booking;
  journeyKey: string;
  /** As they were a moment ago, if somebody has asked for them. */
  businessRules?: BusinessRulesByRecordLocator;
}

/** For the network, while the phone holds everybody's pass. */
const PATIENCE_MS = 1000;

/** For the rules, once the passes are there. */
const RULES_PATIENCE_MS = 2000;

/**
 * `show` gets the passes of a journey, in a slow network first those that are stored. Without an answer from the airline
 * these have to do. It fails when somebody's pass could not be had, though those of the others are shown.
 */
export async function loadBoardingPasses(
  given: WantedPasses,
  show: (passes: ViewablePasses) => void,
): Promise<void> {
  // While the page was open, others may have checked in.
  const wanted = { ...given, booking: await getSavedCopy(given.booking) };
  const stored = await findStored(wanted);
  if ((await networkState.isOnline()) === false) {
    if (!stored) throw new Error('No boarding pass is stored');
    show(stored.viewable);
    return;
  }

  const showStored = () => {
    if (stored?.isComplete) show(stored.viewable);
  };
  const patience = setTimeout(showStored, wanted.businessRules ? 0 : PATIENCE_MS);
  const { viewable, newest, failure } = await renew(wanted)
    .catch((error: unknown) => {
      if (!stored || error instanceof BookingRefused) throw error;
      logFailure(error);
      return { viewable: stored.viewable, newest: stored.renew(), failure: undefined };
    })
    .finally(() => clearTimeout(patience));
  show(viewable);
  const showing = newest.then(show);
  if (failure) throw failure.error;
  await showing;
}

async function findStored(wanted: WantedPasses) {
  const { booking, journeyKey, businessRules } = wanted;
  const journey = findJourney(booking, journeyKey);
  const passes = journey ? await getStoredBoardingPasses(booking, journey) : [];
  if (!journey || passes.length === 0) return undefined;
  return {
    viewable: selectViewablePasses(passes, { booking, journey, businessRules }),
    isComplete: isComplete(passes, wanted),
    /** With the times as they are now. */
    async renew() {
      await fetchTripNews({ booking, connectedJourneys: [journey] });
      const newest = await getStoredBoardingPasses(booking, journey);
      return selectViewablePasses(newest, { booking, journey, businessRules });
    },
  };
}

const getSavedCopy = async (booking: Booking): Promise<Booking> =>
  (await getStoredBookings()).find(it => it.recordLocator === booking.recordLocator) ?? booking;

/** Somebody may have checked in since the passes were stored. */
function isComplete(passes: readonly BoardingPassDetails[], { booking, journeyKey }: WantedPasses) {
  const segments = findJourney(booking, journeyKey)?.segments ?? [];
  return segments.every(segment =>
    findCheckedInPassengers([segment], booking).every(({ passengerKey }) =>
      passes.some(
        pass =>
          pass.passengerKey === passengerKey &&
          pass.departureStation === segment.designator?.origin,
      ),
    ),
  );
}

async function renew({ booking, journeyKey, businessRules }: WantedPasses) {
  // Nobody misses the flight because they cannot be had: then it is as without a network.
  const askingForRules = fetchRulesIfPossible(booking.recordLocator);
  const inState = await renewBooking(booking).catch((error: unknown) => {
    // The check-in has read it just now.
    if (
      error instanceof BookingNotFound ||
      !isAnybodyCheckedIn(findJourney(booking, journeyKey)?.segments ?? [])
    )
      throw error;
    logFailure(error);
    return booking;
  });
  const journey = findJourney(inState, journeyKey);
  if (!journey) throw new BookingRefused('The booking no longer has this journey');

  const { passes, newest, failures } = await getBoardingPasses(inState, journey);
  const newestRules = await Promise.race([askingForRules, sleep(RULES_PATIENCE_MS)]);
  const saved = isBalanceDue(inState) ? await getSavedCopy(inState) : inState;
  const select = (issued: readonly BoardingPassDetails[]) =>
    selectViewablePasses(issued, {
      booking: saved,
      journey,
      businessRules: newestRules ?? businessRules,
    });
  return {
    viewable: select(passes),
    newest: newest.then(select),
    failure: failures.find(
      ({ passenger }) => !passes.some(pass => pass.passengerKey === passenger.passengerKey),
    ),
  };
}

/** The one in state, if a retrieval would drop what the traveller has added and not paid yet. */
async function renewBooking(booking: Booking): Promise<Booking> {
  const inState = await readOwnBooking(booking.recordLocator ?? '');
  return inState && isBalanceDue(inState) ? inState : reloadBooking(booking);
}

const logFailure = (error: unknown) =>
  logger.log(convertErrorToLoggerEvent('loadBoardingPasses', error));
