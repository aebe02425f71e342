import { signOfAmount } from '@/model/amounts';
import type { RoleCode } from '@/model/enumerations';
import { getBalanceDue, getPassengerKeys } from '@/model/bookings';
import type { Booking } from '@/model/records';
import { hasLostSeat } from '@/model/seats';
import { getCheckIn, reduxStore } from '@/state';

import { commitWithRetry } from '../bookings/commitBooking';
import { withExpectedBooking } from '../bookings/withExpectedBooking';
import { getSavedBooking, hasUnsavedFlights } from '../bookings/savedBooking';
import {
  changeAndRead,
  type ChangedBooking,
  withCheckInBooking,
} from '../checkIn/withCheckInBooking';

/** Whether seats and bags are chosen in a check-in, and not in booking details or a flight change. */
export const isInCheckIn = () => getCheckIn(reduxStore.getState()).inCheckIn;

/** For whom seats and bags are chosen: for those who check in, or else for everybody. */
export const getSelectedPassengerKeys = (booking: Booking): string[] =>
  isInCheckIn() ? getCheckIn(reduxStore.getState()).selectedPaxKeys : getPassengerKeys(booking);

/**
 * A step of `withExpectedBooking` for the screens that sell seats and bags: with the booking of the check-in under way, or else
 * with the one that the screen has last read.
 */
export const withExtrasBooking = <Result>(
  expectedBooking: Booking,
  step: (booking: Booking) => Promise<Result>,
  roleCode?: RoleCode,
): Promise<Result> =>
  isInCheckIn()
    ? withCheckInBooking(step, roleCode)
    : withExpectedBooking(expectedBooking, step, roleCode);

/** Changes the booking in state in one step, which ends by reading it, whatever became of the change. */
export const changeExtras = (
  expectedBooking: Booking,
  change: (booking: Booking) => Promise<unknown>,
): Promise<ChangedBooking> =>
  withExtrasBooking(expectedBooking, known => changeAndRead(() => change(known)));

/**
 * Saves the booking in state, as part of a step, if the traveller then owes no more than before. Otherwise the changes wait
 * until they are paid. Resolves to the saved booking. What a failed sale has cost somebody is never saved, nor are changed
 * flights: that is for their review.
 */
export async function saveChangesIfFree(booking: Booking): Promise<Booking | undefined> {
  const saved = getSavedBooking(booking.recordLocator);
  const added = getBalanceDue(booking) - (saved ? getBalanceDue(saved) : 0);
  if (signOfAmount(added) > 0 || (saved && hasLostSeat(booking, saved))) return undefined;
  if (hasUnsavedFlights(booking)) return undefined;
  return (await commitWithRetry(booking.recordLocator)) ?? booking;
}
