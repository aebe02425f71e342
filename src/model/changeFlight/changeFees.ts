/*
 * Totals the change and cancellation fees in two states of a booking and compares the sums.
 */
import { signOfAmount } from '../amounts/compareAmounts';
import { getFeePrice } from '../cart/chargeItems';
import { CHANGE_CANCEL_FEE_CODES } from '../codes/fees';
import type { Booking } from '../records/booking';
import { arraySum } from '../utilities/lists';

/** Whether the change and cancellation fees have increased since the booking was saved. */
export const hasNewChangeFee = (booking: Booking, savedBooking: Booking): boolean =>
  signOfAmount(getChangeFees(booking) - getChangeFees(savedBooking)) > 0;

/**
 * The sum spans all passengers, so a higher fee for one can be offset by a lower fee for another.
 */
function getChangeFees({ passengers }: Booking): number {
  const fees = passengers.flatMap(passenger => passenger.fees);
  const changeFees = fees.filter(({ code = '' }) => CHANGE_CANCEL_FEE_CODES.includes(code));
  return arraySum(changeFees, getFeePrice);
}
