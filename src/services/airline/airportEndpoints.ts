/*
 * Adds the airport list and the travel alerts to `airportsApi`. Each response passes through
 * `checked` with its schema and a mapper, so callers receive records instead of the service's own
 * format.
 */
import { mapAirportsResponseToMemory, mapTravelAlertsResponseToMemory } from '@/cache';
import type { Airport, TravelAlert } from '@/model/records';
import { airportsResponseSchema, checked, travelAlertsResponseSchema } from '@/model/responses';

import { airportsApi } from './definitions';

interface TravelAlertsRequest {
  /** Kinds of alerts, as numbers with commas between them. */
  alertTypes: string;
  activeOnly: boolean;
  cultureCode: string;
  /** Station codes with commas between them. */
  departureAirports?: string;
}

export const { endpoints: airportEndpoints } = airportsApi.injectEndpoints({
  endpoints: build => ({
    getAirports: build.query<Airport[], void>({
      // Takes no argument, so all callers share one cache entry.
      query: () => ({ url: 'v1/airports' }),
      transformResponse: checked(airportsResponseSchema, mapAirportsResponseToMemory),
    }),

    getTravelAlerts: build.query<TravelAlert[], TravelAlertsRequest>({
      // `departureAirports` goes out as `depAirports`. RTK Query caches by argument, so the texts
      // "1,2" and "2,1" for `alertTypes` are two entries and two requests.
      query: ({ alertTypes, activeOnly, cultureCode, departureAirports }) => ({
        url: 'v1/travelalerts',
        params: { alertTypes, activeOnly, cultureCode, depAirports: departureAirports },
      }),
      transformResponse: checked(travelAlertsResponseSchema, mapTravelAlertsResponseToMemory),
    }),
  }),
});
