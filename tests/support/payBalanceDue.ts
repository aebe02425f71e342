import { payByCard } from '../../src/domain/payment/payByCard';
import { getBalanceDue } from '../../src/model/bookings';
import { PaymentFlowType } from '../../src/model/enumerations';
import type { Booking } from '../../src/model/records';
import { makeCard } from './chargeCard';

/** Pays the balance due by card. The holder's name decides the outcome: see `sandbox/README.md`. */
export function payBalanceDue(
  booking: Booking,
  { holder = 'Ada Reed', flowType = PaymentFlowType.ManageBooking, contact = {} } = {},
) {
  const due = getBalanceDue(booking);
  const card = { due, amount: due, fields: makeCard(holder), contact };
  return payByCard({ flowType, booking, card });
}

/** Sets the phone's clock ahead of the airline's. */
export const advancePhoneClock = (minutes: number) =>
  Object.assign(brevanPhone ?? {}, { clockAheadMs: minutes * 60_000 });
