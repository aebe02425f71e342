import type {
  AvailablePaymentMethod,
  Category50FareRules,
  PaymentFee,
  PaymentSettings,
} from '@/model/records';
import type {
  Category50FareRulesResponse,
  PaymentMethodsResponse,
  PaymentSettingsResponse,
} from '@/model/responses';

import { pick } from './sparseResponses';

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
