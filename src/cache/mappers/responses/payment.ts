import type {
  AvailablePaymentMethod,
  Category50FareRules,
  Category50FareRulesResponse,
  PaymentFee,
  PaymentMethodsResponse,
  PaymentSettings,
  PaymentSettingsResponse,
} from '@/model';

import { pick } from './answers';

/** The `paymentFeeManual` of the payment-fee query. */
export interface PaymentFeeGraphResponse {
  feeAmount: number;
}

export function mapPaymentSettingsResponseToMemory({
  data,
}: PaymentSettingsResponse): PaymentSettings {
  return pick(
    data,
    'maxPaymentQueries',
    'secondsTillStartPaymentQuery',
    'secondsTillRepeatPaymentQuery',
  );
}

export function mapCategory50FareRulesResponseToMemory({
  data,
}: Category50FareRulesResponse): Category50FareRules {
  return pick(data, 'title', 'text');
}

export function mapAvailablePaymentMethodsResponseToMemory({
  data,
}: PaymentMethodsResponse): AvailablePaymentMethod[] {
  return Object.values(data).map(method => ({
    ...pick(method, 'paymentMethodCode', 'name', 'feeCode'),
    paymentMethodFields: Object.values(method.paymentMethodFields ?? {}).map(field =>
      pick(field, 'paymentMethodFieldCode'),
    ),
  }));
}

export function mapPaymentFeeGraphResponseToMemory(
  paymentMethodCode: string,
  { feeAmount }: PaymentFeeGraphResponse,
): PaymentFee {
  return { paymentMethodCode, feeAmount };
}
