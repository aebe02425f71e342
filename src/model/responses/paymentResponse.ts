import { type Accepted, map, nullable, number, object, sparse, text } from './format';

export const paymentSettingsSchema = object({
  data: sparse({
    maxPaymentQueries: number,
    secondsTillStartPaymentQuery: number,
    secondsTillRepeatPaymentQuery: number,
  }),
});
export interface PaymentSettingsResponse extends Accepted<typeof paymentSettingsSchema> {}

export const paymentMethodsSchema = object({
  data: map(
    object({
      paymentMethodCode: text,
      feeCode: nullable(text),
      name: text,
      paymentMethodFields: nullable(map(object({ paymentMethodFieldCode: text }))),
    }),
  ),
});
export interface PaymentMethodsResponse extends Accepted<typeof paymentMethodsSchema> {}

export const category50FareRulesSchema = object({
  data: object({ title: text, text, dataType: number, cultureCode: nullable(text) }),
});
export interface Category50FareRulesResponse extends Accepted<typeof category50FareRulesSchema> {}
