import { findJourney, isBalanceDue } from '@/model/bookings';
import { RoleCode, TransitType } from '@/model/enumerations';
import { hasCancelledFlight } from '@/model/flights';
import type { Booking, BookingPassenger } from '@/model/records';
import { convertErrorToLoggerEvent, logger } from '@/services/logger';
import { checkInSaved, getCheckIn, reduxStore } from '@/state';

import { BookingNotFound, BookingRefused, UnsavedChangesLost } from '../bookings/bookingErrors';
import { commitWithRetry } from '../bookings/commitBooking';
import { reloadBooking } from '../bookings/retrieveBooking';
import { fetchRulesIfPossible } from '../businessRules/businessRules';
import { markRoleInDoubt, setRoleAsync } from '../businessRules/roles';
import { restoreSavedSeats } from '../seats/restoreSeats';
import { isSpecialPaxError } from './checkInErrors';
import {
  checkinPassengersForJourneyAsync,
  getFlightNumber,
  getLiftStatuses,
  isCheckedInOnAllFlights,
  isPassengerCheckedIn,
} from './journeyCheckIn';
import { ensureAllHaveSeats } from './seating';
import { checkForSelecteePassengersAsync } from './selectees';
import {
  fetchSavedCheckInBooking,
  hasUnsavedCheckInChanges,
  withCheckInBooking,
} from './withCheckInBooking';

export type CheckInResult =
  /** The selected passengers are checked in. Pass `rulesRequest` to `openAfterCheckIn`. */
  | { kind: 'done'; rulesRequest: ReturnType<typeof fetchRulesIfPossible> }
  | { kind: 'selectee'; selectee: Selectee }
  /** Another attempt may succeed. It does only what is left to do. */
  | { kind: 'refused' }
  /** Another attempt cannot succeed, because the booking or its flight no longer exists. */
  | { kind: 'seeAgent' };

/** A passenger who has to check in at the airport. */
export interface Selectee {
  flightNumber: string;
  firstName?: string;
  lastName?: string;
  /** Whether any of the other selected passengers is checked in. */
  areOthersCheckedIn: boolean;
}

type FinishCheckInResult =
  | CheckInResult
  /** No passenger was checked in, because the traveller has to pay first. `booking` was just read. */
  | { kind: 'unpaid'; booking: Booking };

/**
 * Saves what was entered in the check-in, and checks in the selected passengers. Throws `UnsavedChangesLost` if what was entered
 * is lost, as `saveStep` does.
 */
export async function finishCheckIn(): Promise<FinishCheckInResult> {
  try {
    const { booking: checkInBooking } = getCheckIn(reduxStore.getState());
    // A failed seat sale may have cost a passenger their seat.
    if (checkInBooking) await restoreSavedSeats(checkInBooking);
    if (hasUnsavedCheckInChanges()) await ensureAllHaveSeats();
    const result = await withCheckInBooking<FinishCheckInResult>(async booking => {
      if (isBalanceDue(booking)) return { kind: 'unpaid', booking };
      if (hasUnsavedCheckInChanges() && !(await trySavingBooking(booking)))
        return { kind: 'refused' };
      return checkInSelectedPassengers(booking);
    });
    const isFinal =
      result.kind === 'refused' &&
      checkInBooking &&
      !hasUnsavedCheckInChanges() &&
      (await isFlightGone(checkInBooking));
    return isFinal ? { kind: 'seeAgent' } : result;
  } catch (failure) {
    if (failure instanceof BookingRefused) return { kind: 'seeAgent' };
    throw failure;
  }
}

/**
 * Whether the flight was cancelled or removed from the booking, so that another attempt to check in cannot succeed either.
 * Retrieves the booking. So call this only after the refused step has ended, and only if there are no unsaved changes.
 */
export async function isFlightGone(checkInBooking: Booking): Promise<boolean> {
  const { journeyKey } = getCheckIn(reduxStore.getState());
  // Without a journey key, the check-in is over, perhaps because the traveller has signed out. Their booking must then not be
  // stored on the phone again.
  if (!journeyKey) return false;
  const saved = await reloadBooking(checkInBooking).catch((failure: unknown) => {
    logFailure(failure);
    return failure instanceof BookingNotFound ? undefined : checkInBooking;
  });
  const journey = saved && findJourney(saved, journeyKey);
  return !journey || hasCancelledFlight(journey);
}

/**
 * Resolves to false if the airline has not confirmed the save. The session usually keeps the changes then, so that the next
 * attempt can save them.
 */
async function trySavingBooking(booking: Booking): Promise<boolean> {
  try {
    const saved = await commitWithRetry(booking.recordLocator);
    reduxStore.dispatch(checkInSaved(saved ?? booking));
    return true;
  } catch (failure) {
    if (failure instanceof UnsavedChangesLost || failure instanceof BookingNotFound) throw failure;
    logFailure(failure);
    return false;
  }
}

/**
 * Checks in the selected passengers who are not checked in yet. Those whom security wants to search are checked out again. Call
 * this in a step of `withExpectedBooking`, after the booking was saved and anything due was paid.
 */
export async function checkInSelectedPassengers(booking: Booking): Promise<CheckInResult> {
  const { journeyKey = '', selectedPaxKeys } = getCheckIn(reduxStore.getState());
  // Choosing seats or bags may have set another role.
  await setRoleAsync(RoleCode.Checkin);
  const statuses = getLiftStatuses(booking, journeyKey);
  const passengers = selectedPaxKeys
    .filter(passengerKey => !isCheckedInOnAllFlights(passengerKey, statuses))
    .map(passengerKey => ({ passengerKey, transitType: TransitType.Default }));
  try {
    if (passengers.length > 0) await checkinPassengersForJourneyAsync(journeyKey, { passengers });
    // Load the rules only after the check-in. Before it, they do not show who gets the boarding pass from an agent.
    const rulesRequest = fetchRulesIfPossible(booking.recordLocator);
    const hasSelectees = await checkForSelecteePassengersAsync(journeyKey, selectedPaxKeys);
    if (!hasSelectees) return { kind: 'done', rulesRequest };
  } catch (failure) {
    logFailure(failure);
    if (!isSpecialPaxError(failure)) {
      markRoleInDoubt();
      // Some passengers may be checked in nevertheless, so read the booking again.
      await fetchSavedCheckInBooking().catch(logFailure);
      return { kind: 'refused' };
    }
  }
  return { kind: 'selectee', selectee: getSelectee(await fetchSavedCheckInBooking()) };
}

function getSelectee(booking: Booking): Selectee {
  const { journeyKey = '', selectedPaxKeys } = getCheckIn(reduxStore.getState());
  const statuses = getLiftStatuses(booking, journeyKey);
  const isCheckedIn = ({ passengerKey = '' }: BookingPassenger) =>
    isPassengerCheckedIn(passengerKey, statuses);
  const selected = booking.passengers.filter(({ passengerKey = '' }) =>
    selectedPaxKeys.includes(passengerKey),
  );
  const selectee = selected.find(passenger => !isCheckedIn(passenger));
  return {
    flightNumber: getFlightNumber(booking, journeyKey),
    firstName: selectee?.name?.first,
    lastName: selectee?.name?.last,
    areOthersCheckedIn: selected.some(isCheckedIn),
  };
}

const logFailure = (failure: unknown) =>
  logger.log(convertErrorToLoggerEvent('finishCheckIn', failure));
