import { signOfAmount } from '@/model/amounts';
import { getBalanceDue, getPassengerKeys } from '@/model/bookings';
import type { RoleCode } from '@/model/enumerations';
import type { Booking } from '@/model/records';
import { hasLostSeat } from '@/model/seats';
import { getCheckIn, reduxStore } from '@/state';

import { commitWithRetry } from '../bookings/commitBooking';
import { getSavedBooking, hasUnsavedFlights } from '../bookings/savedBooking';
import { withExpectedBooking } from '../bookings/withExpectedBooking';
import {
  changeAndRead,
  type ChangedBooking,
  withCheckInBooking,
} from '../checkIn/withCheckInBooking';

/** Whether seats and bags are chosen in a check-in, and not in booking details or a flight change. */
export const isInCheckIn = () => getCheckIn(reduxStore.getState()).inCheckIn;

/** The passengers for whom seats and bags are chosen. During a check-in, these are the passengers who check in, otherwise all. */
export const getSelectedPassengerKeys = (booking: Booking): string[] =>
  isInCheckIn() ? getCheckIn(reduxStore.getState()).selectedPaxKeys : getPassengerKeys(booking);

/**
 * Runs a step of `withExpectedBooking` for the screens that sell seats and bags. During a check-in, the booking of the check-in
 * replaces `expectedBooking`, which is the booking as the screen has last read it.
 */
export const withExtrasBooking = <Result>(
  expectedBooking: Booking,
  step: (booking: Booking) => Promise<Result>,
  roleCode?: RoleCode,
): Promise<Result> =>
  isInCheckIn()
    ? withCheckInBooking(step, roleCode)
    : withExpectedBooking(expectedBooking, step, roleCode);

/** Changes the session's booking in one step, and reads it afterwards, even if the change has failed. */
export const changeExtras = (
  expectedBooking: Booking,
  change: (booking: Booking) => Promise<unknown>,
): Promise<ChangedBooking> =>
  withExtrasBooking(expectedBooking, known => changeAndRead(() => change(known)));

/**
 * Call this in a step of `withExpectedBooking`. If the traveller owes no more than before the changes, saves the session's booking
 * and resolves to it. Otherwise resolves to undefined, and the changes stay unsaved until they are paid. The changes also stay
 * unsaved if a failed sale has cost a passenger their seat, or if flights were changed, because the traveller has to review that
 * first.
 */
export async function saveChangesIfFree(booking: Booking): Promise<Booking | undefined> {
  const saved = getSavedBooking(booking.recordLocator);
  const added = getBalanceDue(booking) - (saved ? getBalanceDue(saved) : 0);
  if (signOfAmount(added) > 0 || (saved && hasLostSeat(booking, saved))) return undefined;
  if (hasUnsavedFlights(booking)) return undefined;
  return (await commitWithRetry(booking.recordLocator)) ?? booking;
}
