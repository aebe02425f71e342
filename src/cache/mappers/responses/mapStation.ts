import type { Station, TimeZone } from '@/model/records';
import type { StationResponse, TimeZoneResponse } from '@/model/responses';

import { pick } from './sparseResponses';

export function mapStationResponseToMemory({ data }: StationResponse): Station {
  return {
    stationCode: data.stationCode,
    locationDetails: pick(data.locationDetails, 'timeZoneCode', 'countryCode'),
  };
}

export function mapTimeZoneResponseToMemory({ data }: TimeZoneResponse): TimeZone {
  return {
    ...pick(data, 'timeZoneCode', 'standardVariation'),
    timeZoneVariations: data.timeZoneVariations.map(variation =>
      pick(variation, 'startUtc', 'endUtc', 'variation'),
    ),
  };
}
