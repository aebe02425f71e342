import { getBalanceDue } from '../../src/model/bookings';
import type { Booking } from '../../src/model/records';
import {
  buildChargeRequest,
  type CardFields,
  type CardPayment,
  sendTransfer,
} from '../../src/services/reservations';
import { travellerTokens } from '../../src/services/session';

/** Charges a card for the session's booking, without saving the booking. */
export const chargeCard = async (payment: CardPayment, card: CardFields): Promise<void> =>
  sendTransfer(await travellerTokens.get(), buildChargeRequest(payment), card);

/** The holder's name decides the outcome of a payment: see `sandbox/README.md`. */
export const makeCard = (holder: string): CardFields => ({
  ACCTNO: '4111111111111111',
  'CC::AccountHolderName': holder,
  EXPDAT: new Date(2040, 0),
  'CC::VerificationCode': '123',
});

/** Charges a card with the balance due of the given booking, without saving the booking. */
export const chargeBalanceDue = (booking: Booking, holder = 'Ada Reed'): Promise<void> => {
  const amount = getBalanceDue(booking);
  const payment = { amount, currencyCode: 'CAD', installments: 1, paymentMethodCode: 'VI' };
  return chargeCard(payment, makeCard(holder));
};
