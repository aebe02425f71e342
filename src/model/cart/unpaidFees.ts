import { isSameAmount, signOfAmount } from '../amounts/compareAmounts';
import { getBalanceDue } from '../bookings/balanceDue';
import type { Booking } from '../records/booking';
import { getFeePrice } from './chargeItems';

/**
 * A saved booking without its unpaid fees. The booking does not show which fees are unpaid, so this assumes that the last ones are.
 * Beginning with the last fee, it removes each fee that fits into what is left of the balance due. If the removed fees do not add
 * up to the balance due, it returns the booking unchanged.
 */
export function omitUnpaidFees(booking: Booking): Booking {
  let due = getBalanceDue(booking);
  const fees = booking.passengers.flatMap(passenger => passenger.fees).reverse();
  const unpaid = fees.filter(fee => {
    const price = getFeePrice(fee);
    const isUnpaid = signOfAmount(price) > 0 && signOfAmount(due - price) >= 0;
    if (isUnpaid) due -= price;
    return isUnpaid;
  });
  if (!isSameAmount(due, 0)) return booking;
  const passengers = booking.passengers.map(passenger => ({
    ...passenger,
    fees: passenger.fees.filter(fee => !unpaid.includes(fee)),
  }));
  return { ...booking, passengers };
}
