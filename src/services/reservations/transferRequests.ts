import type { TransferRequest } from '@/platform/keychain';

import { path } from '../request/path';

/** By the codes under which a payment method lists the fields that it takes. */
export interface CardFields {
  ACCTNO: string;
  'CC::AccountHolderName': string;
  /** Any moment of the month, on the device's calendar. */
  EXPDAT?: Date;
  'CC::VerificationCode'?: string;
}

/** Nothing in it tells of the card: `sendTransfer` adds what stands there. */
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
  /** Of the account that gets the money, unless it is the one that paid. */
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

/** As `sendTransfer` sends them. */
export const serializeCardFields = ({ EXPDAT, ...fields }: CardFields): object => ({
  ...fields,
  EXPDAT: EXPDAT && serializeMonth(EXPDAT),
});

/** A month that has begun on the phone may not have begun in UTC: the card would expire a month too soon. */
function serializeMonth(date: Date): string {
  return new Date(Date.UTC(date.getFullYear(), date.getMonth())).toISOString();
}
