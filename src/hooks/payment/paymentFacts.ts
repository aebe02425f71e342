import { isSameAmount, signOfAmount } from '@/model/amounts';
import { BookingPaymentStatus } from '@/model/enumerations';
import type { Booking, BookingPayment } from '@/model/records';
import { arraySum } from '@/model/utilities';

const PENDING: readonly (number | undefined)[] = [
  BookingPaymentStatus.New,
  BookingPaymentStatus.Received,
  BookingPaymentStatus.Pending,
  BookingPaymentStatus.PendingCustomerAction,
];

export const isPending = ({ status }: BookingPayment): boolean => PENDING.includes(status);

export const getDue = ({ breakdown }: Booking): number => breakdown?.balanceDue ?? 0;

/** Nothing is due, or a payment is pending. A card would be charged all that is due, and so pay the same again. */
export function isCovered(booking: Booking): boolean {
  const underWay = arraySum(booking.payments.filter(isPending), ({ amount }) => amount.amount);
  return signOfAmount(underWay) > 0 || isSameAmount(underWay, getDue(booking));
}

/** Of all payments that the booking lists, in their order; "" where the airline tells no key. */
export const listPaymentKeys = ({ payments }: Booking): string[] =>
  payments.map(({ paymentKey = '' }) => paymentKey);

/**
 * What the booking lists beyond the payments of these keys. One that had no key is known by its place, since it may have got
 * one when it was saved.
 */
export function listPaymentsSince(
  earlierKeys: readonly string[],
  { payments }: Booking,
): BookingPayment[] {
  const others = payments.filter(
    ({ paymentKey }) => !paymentKey || !earlierKeys.includes(paymentKey),
  );
  return others.slice(earlierKeys.filter(key => key === '').length);
}
