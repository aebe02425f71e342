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

/** A card is charged all that is due, which then includes what other payments are about to pay. */
export function isCovered(booking: Booking): boolean {
  const underWay = arraySum(booking.payments.filter(isPending), ({ amount }) => amount.amount);
  return signOfAmount(underWay) > 0 || isSameAmount(underWay, getDue(booking));
}
