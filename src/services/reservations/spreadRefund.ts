import { BookingPaymentStatus, BookingPaymentType } from '@/model/enumerations';
import type { BookingPayment } from '@/model/records';

import type { PaymentRefund } from './paymentEndpoints';

const REFUNDED_TYPES: (number | undefined)[] = [
  BookingPaymentType.ExternalAccount,
  BookingPaymentType.PrePaid,
];

/**
 * Gives what a booking owes back to the cards and prepaid accounts that paid it: in their order, and to none more than
 * it paid. The amount due is below 0 when there is something to give back.
 */
export function spreadRefund(
  amountDue: number,
  payments: readonly BookingPayment[],
): PaymentRefund[] {
  const refunds: PaymentRefund[] = [];
  let centsLeft = toCents(-amountDue);
  for (const { status, type, paymentKey, code, amount } of payments) {
    const isRefunded = status === BookingPaymentStatus.Approved && REFUNDED_TYPES.includes(type);
    const cents = Math.min(centsLeft, toCents(amount.amount));
    if (!isRefunded || !paymentKey || !code || !amount.currencyCode || cents <= 0) continue;
    refunds.push({
      parentPaymentKey: paymentKey,
      amount: -cents / 100,
      currencyCode: amount.currencyCode,
      paymentMethodCode: code,
    });
    centsLeft -= cents;
  }
  return refunds;
}

function toCents(amount: number): number {
  return Math.round(amount * 100);
}
