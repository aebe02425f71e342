import { isSameAmount, signOfAmount } from '@/model/amounts';
import { BookingPaymentStatus } from '@/model/enumerations';
import type { Booking, BookingPayment } from '@/model/records';
import { arraySum } from '@/model/utilities';
import { type RequestFailure, throwRestError } from '@/services/request';

/** A card payment on its way. The airline's answer does not tell what became of it: the booking does, later. */
export interface SentPayment {
  /** Of the payments that the booking listed before. */
  earlierKeys: readonly (string | undefined)[];
  /** The airline has taken it. Until then it may never have arrived. */
  isAccepted: boolean;
}

export const preparePayment = ({ payments }: Booking): SentPayment => ({
  earlierKeys: payments.map(({ paymentKey }) => paymentKey),
  isAccepted: false,
});

export const findSentPayment = (
  { payments }: Booking,
  { earlierKeys }: Pick<SentPayment, 'earlierKeys'>,
): BookingPayment | undefined =>
  payments.find(({ paymentKey }) => !earlierKeys.includes(paymentKey));

/** A press must not send another payment as long as the card may have been charged. */
export const isUnderWay = (booking: Booking, sent: SentPayment): boolean =>
  sent.isAccepted || findSentPayment(booking, sent) !== undefined;

const PENDING: readonly (number | undefined)[] = [
  BookingPaymentStatus.New,
  BookingPaymentStatus.Received,
  BookingPaymentStatus.Pending,
  BookingPaymentStatus.PendingCustomerAction,
];

export const isPending = ({ status }: BookingPayment): boolean => PENDING.includes(status);

export const getDue = ({ breakdown }: Booking): number => breakdown?.balanceDue ?? 0;

/** A card is charged all that is due, which then includes what other payments are about to pay. */
export function isCovered(booking: Booking): boolean {
  const underWay = arraySum(booking.payments.filter(isPending), ({ amount }) => amount.amount);
  return signOfAmount(underWay) > 0 || isSameAmount(underWay, getDue(booking));
}

/** The airline may still be at work on the payment or refund, and list it when the phone has long given up. */
export class PaymentTimedOut extends Error {}

const GATEWAY_TIMED_OUT = 504;

export function throwPaymentError(failure: RequestFailure | Error): never {
  const status = 'status' in failure ? failure.status : undefined;
  if (status === 'TIMEOUT_ERROR' || status === GATEWAY_TIMED_OUT) throw new PaymentTimedOut();
  throwRestError(failure);
}
