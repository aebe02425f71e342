import type { TransferRequest } from '@/platform/keychain';

import { path } from '../request/path';

/** Card details, named by the codes of the payment method's fields. */
export interface CardFields {
  ACCTNO: string;
  'CC::AccountHolderName': string;
  /** Any moment of the month, in the phone's time zone. */
  EXPDAT?: Date;
  'CC::VerificationCode'?: string;
}

/** Contains no card details, because it is stored on the phone. `sendTransfer` adds them. */
export interface CardPayment {
  amount: number;
  currencyCode: string;
  installments: number;
  paymentMethodCode: string;
}

export interface PaymentRefund {
  parentPaymentKey: string;
  /** Below 0. */
  amount: number;
  currencyCode: string;
  paymentMethodCode: string;
  accountTransactionCode?: string;
  /** The account that gets the refund, if it is not the one that paid. */
  paymentFields?: Pick<CardFields, 'ACCTNO'>;
}

interface VoucherPayment {
  /** The payment's account number. */
  voucherPaymentReference: string;
  amount: number;
}

export const buildChargeRequest = (payment: CardPayment): TransferRequest => ({
  url: 'v4/booking/payments',
  method: 'POST',
  body: payment,
  amount: payment.amount,
});

export const buildRefundRequest = (refund: PaymentRefund): TransferRequest => ({
  url: 'v4/booking/payments/refunds',
  method: 'POST',
  body: {
    ParentPaymentKey: refund.parentPaymentKey,
    Amount: refund.amount,
    PaymentFields: refund.paymentFields,
    CurrencyCode: refund.currencyCode,
    PaymentMethodCode: refund.paymentMethodCode,
    AccountTransactionCode: refund.accountTransactionCode,
    Comment: null,
  },
  amount: refund.amount,
});

export const buildVoucherReturnRequest = (voucher: VoucherPayment): TransferRequest => ({
  url: path`v2/booking/payments/voucher/${voucher.voucherPaymentReference}`,
  method: 'DELETE',
  amount: -voucher.amount,
});

export const serializeCardFields = ({ EXPDAT, ...fields }: CardFields): object => ({
  ...fields,
  EXPDAT: EXPDAT && serializeMonth(EXPDAT),
});

/**
 * Returns the start of the month in UTC. With the start in the phone's time zone, it could still be the month before in UTC, and
 * the card would expire a month too soon.
 */
function serializeMonth(date: Date): string {
  return new Date(Date.UTC(date.getFullYear(), date.getMonth())).toISOString();
}
