import { mapReserveFlightsSettingsResponseToMemory, mapSeatMapResponseToMemory } from '@/cache';
import type { SeatAssignmentMode } from '@/model/enumerations';
import type { ReserveFlightsSettings, SeatMap } from '@/model/records';
import {
  checked,
  reserveFlightsSettingsResponseSchema,
  seatMapsResponseSchema,
} from '@/model/responses';

import { path } from '../request/path';
import type { JourneyReference } from './checkInEndpoints';
import { navitaireApi } from './navitaireApi';

export interface AutomaticSeating extends JourneyReference {
  primaryPassengerKey: string;
  body: {
    seatAssignmentMode: SeatAssignmentMode;
    /** Passenger keys. */
    seatedNearPrimary: string[];
    waiveFee: boolean;
  };
}

export const { endpoints: seatEndpoints } = navitaireApi.injectEndpoints({
  endpoints: build => ({
    /** One seat map for each flight of the journey. */
    getSeatMapByJourney: build.query<SeatMap[], JourneyReference>({
      query: ({ journeyKey }) => ({ url: path`v4/booking/seatmaps/journey/${journeyKey}` }),
      transformResponse: checked(seatMapsResponseSchema, mapSeatMapResponseToMemory),
    }),

    getReserveFlightsSettings: build.query<ReserveFlightsSettings, void>({
      query: () => ({ url: 'v1/settings/booking/reserveflights' }),
      transformResponse: checked(
        reserveFlightsSettingsResponseSchema,
        mapReserveFlightsSettingsResponseToMemory,
      ),
      keepUnusedDataFor: Infinity,
    }),

    /** Lets the airline choose the seats. */
    postAutoSeatAssignment: build.mutation<unknown, AutomaticSeating>({
      query: ({ primaryPassengerKey, journeyKey, body }) => ({
        url: path`v1/booking/seats/auto/${primaryPassengerKey}/journey/${journeyKey}`,
        method: 'POST',
        body,
      }),
    }),
  }),
});
