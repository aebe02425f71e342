import { mapStationResponseToMemory, mapTimeZoneResponseToMemory } from '@/cache';
import type { Station, TimeZone } from '@/model/records';
import { checked, stationResponseSchema, timeZoneResponseSchema } from '@/model/responses';

import { path } from '../request/path';
import { navitaireApi } from './navitaireApi';

export const { endpoints: stationEndpoints } = navitaireApi.injectEndpoints({
  endpoints: build => ({
    getStation: build.query<Station, string>({
      query: stationCode => ({ url: path`v1/resources/stations/${stationCode}` }),
      transformResponse: checked(stationResponseSchema, mapStationResponseToMemory),
    }),

    getTimeZone: build.query<TimeZone, string>({
      query: timeZoneCode => ({ url: path`v1/resources/timezones/${timeZoneCode}` }),
      transformResponse: checked(timeZoneResponseSchema, mapTimeZoneResponseToMemory),
    }),
  }),
});
