/*
 * Answers two lookups in static data: a station's time zone and country, and a time zone's
 * standard offset with the periods in which other offsets may apply. Both put the code from the
 * path through `requireFound` before building an answer from it.
 */
import { requireFound } from '../../airline/find';
import { getTimeZonePeriods } from '../../airline/timeZones';
import { STATIONS } from '../../data/stations';
import { TIME_ZONES } from '../../data/timeZones';
import { data, type Endpoint, endpoint } from '../../http/call';

export const resources: Endpoint[] = [
  endpoint('GET', 'v1/resources/stations/:stationCode', ({ param }) => {
    const { code, timeZoneCode, country } = requireFound(
      STATIONS.get(param('stationCode')),
      'Station',
    );
    return data({
      stationCode: code,
      locationDetails: { timeZoneCode, countryCode: country },
    });
  }),

  endpoint('GET', 'v1/resources/timezones/:timeZoneCode', ({ param, world }) => {
    const timeZoneCode = param('timeZoneCode');
    // The result is not needed. The call stops an unknown code before it reaches
    // `getTimeZonePeriods`.
    requireFound(TIME_ZONES[timeZoneCode], 'TimeZone');
    const { standard, periods } = getTimeZonePeriods(timeZoneCode, world.clock.now());
    return data({
      timeZoneCode,
      standardVariation: standard,
      timeZoneVariations: periods.map(({ from, to, minutes }) => ({
        startUtc: from,
        endUtc: to,
        variation: minutes,
      })),
    });
  }),
];
