import { payByCard } from '../../src/hooks/payment/payByCard';
import { PaymentFlowType } from '../../src/model/enumerations';
import type { Booking } from '../../src/model/records';

/** Pays by card what is due. The holder's name tells the airline what becomes of it. */
export function pressPay(
  booking: Booking,
  { holder = 'Ada Reed', flowType = PaymentFlowType.ManageBooking, contact = {} } = {},
) {
  const due = booking.breakdown?.balanceDue ?? 0;
  return payByCard({
    flowType,
    booking,
    card: {
      due,
      amount: due,
      fields: {
        ACCTNO: '4111111111111111',
        'CC::AccountHolderName': holder,
        EXPDAT: new Date(2040, 0),
        'CC::VerificationCode': '123',
      },
      contact,
    },
  });
}

/** The phone's clock runs ahead of the airline's from now on. */
export const passTime = (minutes: number) =>
  Object.assign(brevanPhone ?? {}, { clockAheadMs: minutes * 60_000 });
