import { isSameAmount, signOfAmount } from '@/model/amounts';
import { BookingPaymentStatus } from '@/model/enumerations';
import { getBalanceDue } from '@/model/bookings';
import type { Booking, BookingPayment } from '@/model/records';
import { arraySum } from '@/model/utilities';

const PENDING_STATUSES: readonly (number | undefined)[] = [
  BookingPaymentStatus.New,
  BookingPaymentStatus.Received,
  BookingPaymentStatus.Pending,
  BookingPaymentStatus.PendingCustomerAction,
];

export const isPending = ({ status }: BookingPayment): boolean => PENDING_STATUSES.includes(status);

/** Nothing is due, or a payment is pending. A card would be charged all that is due, and so pay the same again. */
export function isPaidOrPending(booking: Booking): boolean {
  const pendingAmount = sumAmounts(booking.payments.filter(isPending));
  return signOfAmount(pendingAmount) > 0 || isSameAmount(pendingAmount, getBalanceDue(booking));
}

/** Whether the airline owes more than the refunds under way. A payment under way may be in its balance already, or not. */
export function isRefundDue(booking: Booking): boolean {
  const refunds = booking.payments.filter(it => isPending(it) && it.amount.amount < 0);
  return signOfAmount(getBalanceDue(booking) - sumAmounts(refunds)) < 0;
}

const sumAmounts = (payments: readonly BookingPayment[]): number =>
  arraySum(payments, ({ amount }) => amount.amount);

/** Without its key, which the airline may tell in one answer and not in another, or only once the payment is saved. */
export const getFallbackPaymentKey = ({ code, amount }: BookingPayment): string =>
  `${code} ${amount.amount}`;

/** What `comparePayments` has to know of an earlier reading. */
export const listPaymentKeys = ({ payments }: Pick<Booking, 'payments'>): string[] =>
  payments.map(payment => payment.paymentKey ?? getFallbackPaymentKey(payment));

/** What the booking lists beyond the earlier payments, and which of them it no longer lists. */
export function comparePayments(
  earlierKeys: readonly string[],
  { payments }: Booking,
): { added: BookingPayment[]; missingKeys: string[] } {
  const missingKeys = [...earlierKeys];
  const added = payments.filter(payment => {
    const { paymentKey = '' } = payment;
    const key = missingKeys.includes(paymentKey) ? paymentKey : getFallbackPaymentKey(payment);
    const place = missingKeys.indexOf(key);
    if (place >= 0) missingKeys.splice(place, 1);
    return place < 0;
  });
  return { added, missingKeys };
}
