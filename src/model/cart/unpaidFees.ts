import { isSameAmount, signOfAmount } from '../amounts/compareAmounts';
import { getBalanceDue } from '../bookings/balanceDue';
import type { Booking } from '../records/booking';
import { getFeePrice } from './chargeItems';

/**
 * A saved booking as it was before its debts. It does not tell which fees are paid: the last ones that make up what is due
 * are taken for unpaid. If none do, the booking stays as it is.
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
