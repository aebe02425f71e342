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
