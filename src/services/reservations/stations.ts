import { mapStationResponseToMemory, mapTimeZoneResponseToMemory } from '@/cache';
import {
  checked,
  type Station,
  stationResponseSchema,
  type TimeZone,
  timeZoneResponseSchema,
} from '@/model';

import { path } from '../request/path';
import { navitaireApi } from './navitaireApi';

export const {
  useLazyGetStationQuery,
  useLazyGetTimeZoneQuery,
  endpoints: stationEndpoints,
} = navitaireApi.injectEndpoints({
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
