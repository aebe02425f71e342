import {
  mapAvailablePaymentMethodsResponseToMemory,
  mapPaymentSettingsResponseToMemory,
} from '@/cache';
import type { AvailablePaymentMethod, PaymentSettings } from '@/model/records';
import { checked, paymentMethodsSchema, paymentSettingsSchema } from '@/model/responses';

import { navitaireApi } from './navitaireApi';

export const { endpoints: paymentEndpoints } = navitaireApi.injectEndpoints({
  endpoints: build => ({
    getPaymentSettings: build.query<PaymentSettings, void>({
      query: () => ({ url: 'v2/settings/booking/payment' }),
      transformResponse: checked(paymentSettingsSchema, mapPaymentSettingsResponseToMemory),
    }),

    /** The methods that the session's booking accepts. */
    getAvailablePaymentMethods: build.query<AvailablePaymentMethod[], void>({
      query: () => ({ url: 'v2/booking/payments/available' }),
      transformResponse: checked(paymentMethodsSchema, mapAvailablePaymentMethodsResponseToMemory),
    }),
  }),
});
