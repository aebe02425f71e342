import {
  mapAppUpdateResponseToMemory,
  mapBusinessRulesByRecordLocatorResponseToMemory,
} from '@/cache';
import type { AppUpdate, BusinessRulesByRecordLocator } from '@/model/records';
import { appUpdateResponseSchema } from '@/model/responses';

import { businessRulesApi, getByRecordLocatorEndpoint } from './definitions';

interface AppUpdateRequest {
  appName: string;
  appType: 'iOS' | 'Android';
  currentVersion: string;
}

export const { endpoints: businessRulesEndpoints } = businessRulesApi.injectEndpoints({
  endpoints: build => ({
    /** What the airline lets the traveller do with a booking. */
    [getByRecordLocatorEndpoint]: build.query<BusinessRulesByRecordLocator, string>({
      query: recordLocator => ({ url: 'BusinessRules', params: { recordLocator } }),
      transformResponse: mapBusinessRulesByRecordLocatorResponseToMemory,
    }),

    /** A malformed response resolves to an empty list, because it must not lock travellers out of the app. */
    getAppUpdate: build.query<AppUpdate[], AppUpdateRequest>({
      query: ({ appName, appType, currentVersion }) => ({
        url: 'businessrules/v1/ForceUpdateVersion',
        params: { appName, appType, currentVersion },
      }),
      transformResponse: body =>
        appUpdateResponseSchema.accepts(body) ? mapAppUpdateResponseToMemory(body) : [],
    }),
  }),
});
