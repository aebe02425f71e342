import { payByCard } from '../../src/hooks/payment/payByCard';
import { PaymentFlowType } from '../../src/model/enumerations';
import { getDue } from '../../src/model/questions';
import type { Booking } from '../../src/model/records';
import { makeCard } from './chargeCard';

/** Pays by card what is due. The holder's name tells the airline what becomes of it. */
export function pressPay(
  booking: Booking,
  { holder = 'Ada Reed', flowType = PaymentFlowType.ManageBooking, contact = {} } = {},
) {
  const due = getDue(booking);
  const card = { due, amount: due, fields: makeCard(holder), contact };
  return payByCard({ flowType, booking, card });
}

/** The phone's clock runs ahead of the airline's from now on. */
export const passTime = (minutes: number) =>
  Object.assign(brevanPhone ?? {}, { clockAheadMs: minutes * 60_000 });
