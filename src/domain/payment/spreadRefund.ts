import { BookingPaymentStatus, BookingPaymentType } from '@/model/enumerations';
import type { BookingPayment } from '@/model/records';
import type { PaymentRefund } from '@/services/reservations';

const REFUNDED_TYPES: (number | undefined)[] = [
  BookingPaymentType.ExternalAccount,
  BookingPaymentType.PrePaid,
];

/** A payment that can take a refund. */
interface Source {
  payment: BookingPayment;
  refund: Omit<PaymentRefund, 'amount'>;
  /** What can still be given back. */
  centsLeft: number;
}

/**
 * Gives what a booking owes back to the cards and prepaid accounts that paid it: in their order, and to none more than
 * it paid, earlier refunds included. The amount due is below 0 when there is something to give back.
 */
export function spreadRefund(
  amountDue: number,
  payments: readonly BookingPayment[],
): PaymentRefund[] {
  const sources = payments.flatMap(toSource);
  const earlier = payments.filter(isRefund);
  const hasKnownPayment = (refund: BookingPayment) =>
    payments.some(payment => isParent(payment, refund));
  for (const refund of earlier.filter(hasKnownPayment)) {
    const parents = sources.filter(({ payment }) => isParent(payment, refund));
    takeFromSources(-toCents(refund.amount.amount), parents);
  }
  for (const refund of earlier.filter(each => !hasKnownPayment(each))) {
    takeFromSources(-toCents(refund.amount.amount), sources);
  }
  return takeFromSources(toCents(-amountDue), sources);
}

function toSource(payment: BookingPayment): Source[] {
  const { status, type, paymentKey, code, amount } = payment;
  const isRefundable = status === BookingPaymentStatus.Approved && REFUNDED_TYPES.includes(type);
  if (!isRefundable || !paymentKey || !code || !amount.currencyCode || amount.amount <= 0) {
    return [];
  }
  const { currencyCode } = amount;
  return [
    {
      payment,
      refund: { parentPaymentKey: paymentKey, currencyCode, paymentMethodCode: code },
      centsLeft: toCents(amount.amount),
    },
  ];
}

/** Points that were given back are no money. */
const isRefund = ({ status, type, amount }: BookingPayment) =>
  amount.amount < 0 &&
  status !== BookingPaymentStatus.Declined &&
  type !== BookingPaymentType.Loyalty;

/** Not every refund tells which payment it gave back. */
const isParent = (payment: BookingPayment, refund: BookingPayment) =>
  payment.detail.accountNumberId === refund.detail.parentPaymentId;

/** Takes an amount out of the sources in their order, as far as it is there. */
function takeFromSources(cents: number, sources: readonly Source[]): PaymentRefund[] {
  let centsToTake = cents;
  return sources.flatMap(source => {
    const taken = Math.min(centsToTake, source.centsLeft);
    if (taken <= 0) return [];
    centsToTake -= taken;
    source.centsLeft -= taken;
    return { ...source.refund, amount: -taken / 100 };
  });
}

function toCents(amount: number): number {
  return Math.round(amount * 100);
}
