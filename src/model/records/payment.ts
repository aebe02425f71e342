/** How often and how patiently to ask whether a payment went through. */
export interface PaymentSettings {
  maxPaymentQueries?: number;
  secondsTillStartPaymentQuery?: number;
  secondsTillRepeatPaymentQuery?: number;
}

export interface AvailablePaymentMethod {
  paymentMethodCode: string;
  name: string;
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
