import { CachePropertyType as Type, one, record, type RecordOf } from './record';

const bookingPaymentAmount = record('BookingPaymentAmount', {
  amount: Type.Double,
  currencyCode: Type.OptionalString,
  collected: Type.Double,
  collectedCurrencyCode: Type.OptionalString,
  quoted: Type.Double,
  quotedCurrencyCode: Type.OptionalString,
});
export interface BookingPaymentAmount extends RecordOf<typeof bookingPaymentAmount> {}

const bookingPaymentDetail = record('BookingPaymentDetail', {
  accountNumberId: Type.Int,
  /** The `accountNumberId` of the payment that this one belongs to, such as the payment that is refunded. */
  parentPaymentId: Type.OptionalInt,
  accountName: Type.OptionalString,
  /** For a voucher payment, the voucher's reference. */
  accountNumber: Type.OptionalString,
  expirationDate: Type.OptionalString,
  text: Type.OptionalString,
  installments: Type.Int,
  binRange: Type.Int,
});
export interface BookingPaymentDetail extends RecordOf<typeof bookingPaymentDetail> {}

export const bookingPayment = record('BookingPayment', {
  paymentKey: Type.OptionalString,
  /** The payment method's code, "VO" for a voucher. */
  code: Type.OptionalString,
  accountId: Type.OptionalInt,
  createdDate: Type.OptionalString,
  /** A `BookingPaymentStatus`. */
  status: Type.OptionalInt,
  /** A `BookingPaymentType`. */
  type: Type.OptionalInt,
  detail: one(bookingPaymentDetail),
  amount: one(bookingPaymentAmount),
});
export interface BookingPayment extends RecordOf<typeof bookingPayment> {}
