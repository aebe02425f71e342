import { payByCard } from '../../src/domain/payment/payByCard';
import { PaymentFlowType } from '../../src/model/enumerations';
import { getBalanceDue } from '../../src/model/bookings';
import type { Booking } from '../../src/model/records';
import { makeCard } from './chargeCard';

/** Pays by card what is due. The holder's name tells the airline what becomes of it. */
export function payBalanceDue(
  booking: Booking,
  { holder = 'Ada Reed', flowType = PaymentFlowType.ManageBooking, contact = {} } = {},
) {
  const due = getBalanceDue(booking);
  const card = { due, amount: due, fields: makeCard(holder), contact };
  return payByCard({ flowType, booking, card });
}

/** The phone's clock runs ahead of the airline's from now on. */
export const advancePhoneClock = (minutes: number) =>
  Object.assign(brevanPhone ?? {}, { clockAheadMs: minutes * 60_000 });
