import { CachePropertyType as Type, listOf, record, type RecordOf } from './record';

const earlierPayment = record('EarlierPayment', { paymentKey: Type.OptionalString });

/** Money that was sent for a booking which is not known to be saved yet. Kept in case the app is killed meanwhile. */
export const unsavedPayment = record('UnsavedPayment', {
  recordLocator: Type.String,
  /** The reservation system has the booking in state for this token alone. */
  token: Type.String,
  /** What the booking listed before. */
  earlierPayments: listOf(earlierPayment),
});
export interface UnsavedPayment extends RecordOf<typeof unsavedPayment> {}

/** How often and how patiently to ask whether a payment went through. */
export interface PaymentSettings {
  maxPaymentQueries?: number;
  secondsTillStartPaymentQuery?: number;
  secondsTillRepeatPaymentQuery?: number;
}

export interface AvailablePaymentMethod {
  paymentMethodCode: string;
  name: string;
  /** The code of the fee that the method costs. */
  feeCode?: string;
  paymentMethodFields: { paymentMethodFieldCode: string }[];
}

/** What it costs to pay with a method. */
export interface PaymentFee {
  paymentMethodCode: string;
  feeAmount: number;
}

export interface Category50FareRules {
  title: string;
  /** HTML. */
  text: string;
}
