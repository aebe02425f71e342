import { mapBookingSsrsAvailabilityResponseToMemory } from '@/cache';
import type { SsrAvailability } from '@/model/records';

import { navitaireApi } from './navitaireApi';

interface SsrAvailabilityRequest {
  /** Always empty, which means all trips of the session's booking. */
  trips: never[];
  passengerKeys: string[];
}

interface SsrSale {
  keys: { ssrKey: string; count: number; note: string }[];
}

/** Bags, meals and other special services. */
export const { endpoints: ssrEndpoints } = navitaireApi.injectEndpoints({
  endpoints: build => ({
    /** What can still be added to the session's booking. */
    postBookingSsrsAvailability: build.query<SsrAvailability, SsrAvailabilityRequest>({
      query: body => ({ url: 'v2/booking/ssrs/availability', method: 'POST', body }),
      transformResponse: mapBookingSsrsAvailabilityResponseToMemory,
    }),

    postBookingSsr: build.mutation<unknown, SsrSale>({
      query: body => ({ url: 'v2/booking/ssrs', method: 'POST', body }),
    }),
  }),
});
