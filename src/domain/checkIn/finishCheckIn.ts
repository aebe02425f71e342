import { RoleCode, TransitType } from '@/model/enumerations';
import { hasCancelledFlight } from '@/model/flights';
import { findJourney, isBalanceDue } from '@/model/bookings';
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
  hasUnsavedCheckInChanges,
  fetchSavedCheckInBooking,
  withCheckInBooking,
} from './withCheckInBooking';

export type CheckInResult =
  /** The airline's rules are on their way to `openAfterCheckIn`. */
  | { kind: 'done'; rulesRequest: ReturnType<typeof fetchRulesIfPossible> }
  | { kind: 'selectee'; selectee: Selectee }
  /** Another attempt may succeed. It does only what is left to do. */
  | { kind: 'refused' }
  /** The airline no longer has the booking, or the flight. */
  | { kind: 'seeAgent' };

/** Somebody who has to check in at the airport. */
export interface Selectee {
  flightNumber: string;
  firstName?: string;
  lastName?: string;
  /** Others who were selected are checked in. */
  areOthersCheckedIn: boolean;
}

type FinishCheckInResult =
  | CheckInResult
  /** Nothing was done. The booking is as just read, with what is to be paid first. */
  | { kind: 'unpaid'; booking: Booking };

/**
 * Saves what was entered during the check-in under way, and checks in everybody who was selected. If what was entered is
 * lost, this fails with `UnsavedChangesLost`, as `saveStep` does.
 */
export async function finishCheckIn(): Promise<FinishCheckInResult> {
  try {
    const { booking: checkInBooking } = getCheckIn(reduxStore.getState());
    // Everybody had a seat before the first change, but a sale that failed may have cost somebody theirs.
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
 * Whether the flight was cancelled while the traveller was checking in: then no other attempt can succeed. Ask it after the
 * step that was refused, when nothing is unsaved.
 */
export async function isFlightGone(checkInBooking: Booking): Promise<boolean> {
  const { journeyKey } = getCheckIn(reduxStore.getState());
  // The booking of whoever was signed out meanwhile must not come back to the phone.
  if (!journeyKey) return false;
  const saved = await reloadBooking(checkInBooking).catch((failure: unknown) => {
    logFailure(failure);
    return failure instanceof BookingNotFound ? undefined : checkInBooking;
  });
  const journey = saved && findJourney(saved, journeyKey);
  return !journey || hasCancelledFlight(journey);
}

/** Without a clear answer the changes stay in state, and the next attempt saves them. */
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
 * Checks in whoever of the selected passengers is not checked in yet. Those whom security wants to search are checked out
 * again. It belongs in a step of `withExpectedBooking` that has saved the booking, after its payment if there was one.
 */
export async function checkInSelectedPassengers(booking: Booking): Promise<CheckInResult> {
  const { journeyKey = '', selectedPaxKeys } = getCheckIn(reduxStore.getState());
  // The traveller may have chosen seats or bags last, in another role.
  await setRoleAsync(RoleCode.Checkin);
  const statuses = getLiftStatuses(booking, journeyKey);
  const passengers = selectedPaxKeys
    .filter(passengerKey => !isCheckedInOnAllFlights(passengerKey, statuses))
    .map(passengerKey => ({ passengerKey, transitType: TransitType.Default }));
  try {
    if (passengers.length > 0) await checkinPassengersForJourneyAsync(journeyKey, { passengers });
    // Only from now on they tell who gets the pass from an agent.
    const rulesRequest = fetchRulesIfPossible(booking.recordLocator);
    const hasSelectees = await checkForSelecteePassengersAsync(journeyKey, selectedPaxKeys);
    if (!hasSelectees) return { kind: 'done', rulesRequest };
  } catch (failure) {
    logFailure(failure);
    if (!isSpecialPaxError(failure)) {
      markRoleInDoubt();
      // Some may be checked in.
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
