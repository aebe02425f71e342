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
import { reloadBooking } from '../bookings/retrieveBooking';
import { getSavedBooking, isInStateBookingOutdated } from '../bookings/savedBooking';
import { findStoredBooking } from '../bookings/storedBookings';
import { isBoardingDataOutdated } from '../bookings/unsavedChanges';
import { findBookingIfInState } from '../bookings/withExpectedBooking';
import { fetchRulesIfPossible } from '../businessRules/businessRules';
import type { BookedJourney } from '../eligibility/boardingPassPassengers';
import { omitUnpaidExtras } from '../eligibility/unpaidExtras';
import { fetchTripUpdates } from '../flights/tripUpdates';
import { markCardsOutdated } from '../trips/cardAge';
import type { BoardingPassDetails } from './boardingPassDetails';
import { getBoardingPasses, getStoredPassDetails } from './getBoardingPasses';
import type { PassFailure } from './refreshPasses';
import { selectViewablePasses, type ViewablePasses } from './viewablePasses';

export type BoardingPassParams = RouteParams[typeof NavigationIdentifier.BoardingPassScreen];

/** If all passes are stored, show them when the airline has not responded after this time. */
const SHOW_STORED_AFTER_MS = 1000;

/** If some passes are not stored, wait this long for them before showing the stored ones. */
const SHOW_INCOMPLETE_AFTER_MS = 5000;

/** How long loaded passes wait for the airline's rules, which determine whose passes can be shown. */
const RULES_TIMEOUT_MS = 2000;

let latestLoad: Promise<unknown> = Promise.resolve();

/**
 * Prefetching waits for this, because the session must keep the booking of the boarding pass screen until its passes are loaded.
 */
export const waitForPassesPage = () => latestLoad.catch(noop);

/**
 * Loads the boarding passes of a journey for their screen. Calls `show` whenever there is something newer to show:
 *
 * 1. the stored passes, if the airline is slow;
 * 2. the passes as the airline issues them now, or the stored ones if it does not respond;
 * 3. these passes with the latest flight times.
 *
 * Throws if the pass of a passenger is neither loaded nor stored, but shows the others. If the phone is offline or the booking is
 * not found, shows only the stored passes, and throws if there are none.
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
  // Other passengers may have checked in since the screen was opened.
  const booking = (await findStoredBooking(params.booking.recordLocator)) ?? params.booking;
  const { journeyKey = params.journeyKey } = findSameJourney(booking, params) ?? {};
  const currentParams = { ...params, booking, journeyKey };
  const stored = await findStoredPasses(currentParams);
  if ((await networkState.isOnline()) === false) {
    if (!stored) throw new Error('No boarding pass is stored');
    return show(stored.viewable);
  }

  // `businessRules` are given only after a check-in, which has just stored the passes.
  const showStoredAfterMs = params.businessRules ? 0 : SHOW_STORED_AFTER_MS;
  const showStored = () => {
    // Without any pass, the screen would send all passengers to an agent. That would be wrong for those whose pass is only
    // missing on the phone.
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
  // The previous screen still offers a boarding pass, so it has to be refreshed.
  if (viewable.loss) markCardsOutdated();
  show(viewable);
  const showingNewest = updatedPasses.then(show);
  if (failure) throw failure.error;
  await showingNewest;
}

type StoredPasses = NonNullable<Awaited<ReturnType<typeof findStoredPasses>>>;

interface LoadedPasses {
  viewable: ViewablePasses;
  /** `viewable` with the latest flight times. */
  updatedPasses: Promise<ViewablePasses>;
  /** The failure for a passenger whose pass is not stored either. */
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

/** False if, for example, a passenger has checked in since the passes were stored. */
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
  // Missing rules must not keep passengers from boarding. Without rules, the passes are shown as if the phone were offline.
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
 * Makes sure that the session has the booking, and reads who is checked in. The airline issues passes only for the session's
 * booking. Resolves to undefined if all passes are stored and the session keeps an unpaid seat on this journey: the airline would
 * issue a pass with that seat.
 */
async function refreshBooking(
  params: BoardingPassParams,
  areAllPassesStored = false,
): Promise<Booking | undefined> {
  const { booking, journeyKey } = params;
  try {
    const inState = await findBookingIfInState(booking.recordLocator ?? '');
    // A retrieval would drop unpaid changes, so avoid it if possible. But the airline issues no passes for a saved flight or seat
    // while an unpaid one replaces it. Boarding then takes priority, unless only seats differ and all passes are stored.
    const hasUnpaidChanges = inState && !isInStateBookingOutdated() && isBalanceDue(inState);
    const areChangesKept = hasUnpaidChanges && !(await isBoardingDataOutdated(inState));
    const unpaid = areChangesKept && findSameJourney(inState, params);
    if (unpaid && hasSavedSeats(unpaid, params)) return inState;
    return unpaid && areAllPassesStored ? undefined : await reloadBooking(booking);
  } catch (error) {
    const isCheckedIn = isAnyPassengerCheckedIn(findJourney(booking, journeyKey)?.segments ?? []);
    if (error instanceof BookingNotFound || !isCheckedIn) throw error;
    // The session probably has the booking nevertheless, as it does after a check-in. If it has another booking, `refreshPasses`
    // rejects the passes.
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
