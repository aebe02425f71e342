/** How to poll for the outcome of a payment. */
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

/** The fee for paying with a payment method. */
export interface PaymentFee {
  paymentMethodCode: string;
  feeAmount: number;
}

export interface Category50FareRules {
  title: string;
  /** HTML. */
  text: string;
}
