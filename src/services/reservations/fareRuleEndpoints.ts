import { mapCategory50FareRulesResponseToMemory } from '@/cache';
import type { Category50FareRules } from '@/model/records';
import { category50FareRulesSchema, checked } from '@/model/responses';

import { path } from '../request/path';
import { navitaireApi } from './navitaireApi';

interface FareRulesRequest {
  journeyKey: string;
  segmentKey: string;
  cultureCode: string;
}

export const { endpoints: fareRuleEndpoints } = navitaireApi.injectEndpoints({
  endpoints: build => ({
    getCategory50FareRules: build.query<Category50FareRules, FareRulesRequest>({
      query: ({ journeyKey, segmentKey, cultureCode }) => ({
        url: path`v2/booking/fareRules/category50/journeys/${journeyKey}/segments/${segmentKey}`,
        method: 'POST',
        params: { cultureCode, convertToHtml: true },
      }),
      transformResponse: checked(category50FareRulesSchema, mapCategory50FareRulesResponseToMemory),
    }),
  }),
});
