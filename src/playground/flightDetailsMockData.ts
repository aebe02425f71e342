/*
 * Supplies a fixed sample flight from Ottawa to Halifax, with time zone tables that are computed
 * rather than written out. The leg is defined once and used both as the journey's leg and inside
 * its parent segment. For each airport, makeTimeZone builds the list of clock changes from
 * getSunday and formats it with serializeTime.
 */
import type { ShownFlight } from '@/model/bookings';
import { FlightStatus } from '@/model/enumerations';
import type { TimeZone } from '@/model/records';

/**
 * Times are local to each airport. From 14:10 to 16:49 is 2 h 39 min on the clock, less the hour
 * between the zones gives the 1 h 39 min stated as duration below. Change them together.
 */
const leg = {
  legKey: 'UUIgMjQ1IGZyb20gT3R0YXdhIHRvIEhhbGlmYXgsIDExIEp1bHkgMjAyNC4-',
  designator: {
    origin: 'YOW',
    destination: 'YHZ',
    departure: '2024-07-11T14:10:00',
    arrival: '2024-07-11T16:49:00',
  },
};

/** A direct flight in summer, without information about the aircraft. */
export const flightDetailsMockData: ShownFlight & { showViewFaresButton: boolean } = {
  flightDetails: {
    departureCity: 'Ottawa',
    arrivalCity: 'Halifax',
    stopsCount: 0,
    duration: { days: 0, hours: 1, minutes: 39 },
    departureDate: leg.designator.departure,
  },
  journeyLegs: [
    {
      ...leg,
      flightStatus: FlightStatus.OnTime,
      parentSegment: {
        designator: { origin: 'YOW', destination: 'YHZ' },
        identifier: { carrierCode: 'QB', identifier: '245' },
        externalIdentifier: {},
        legs: [leg],
      },
      departureTimeZone: makeTimeZone('CA3', -300),
      arrivalTimeZone: makeTimeZone('CA2', -240),
    },
  ],
  showViewFaresButton: true,
};

/** Lists winter and summer time in turn, as the airline does. The last winter has no end. */
function makeTimeZone(timeZoneCode: string, standardVariation: number): TimeZone {
  // The UTC hour at which it is 02:00 in standard time: for -300 minutes, 2 + 5 = 7.
  const hour = 2 - standardVariation / 60;
  const years = Array.from({ length: 29 }, (_, index) => 2001 + index);
  const changes = [
    Date.UTC(2000, 10, 5, hour - 1),
    ...years.flatMap(year => [getSunday(year, 2, 8, hour), getSunday(year, 10, 1, hour)]),
  ];
  // Even positions are winter and odd ones summer, because the list starts in autumn 2000 and then
  // adds a spring and an autumn date for each year. With -300, summer therefore gets -240. An
  // extra entry would swap the seasons after it.
  const timeZoneVariations = changes.map((start, index) => {
    // Undefined for the last entry. Otherwise a period ends one minute before the next begins, so
    // a start at 07:00 follows an end at 06:59.
    const next = changes[index + 1];
    return {
      startUtc: serializeTime(start),
      endUtc: next === undefined ? undefined : serializeTime(next - 60_000),
      variation: standardVariation + (index % 2) * 60,
    };
  });
  return { timeZoneCode, standardVariation, timeZoneVariations };
}

/** The first Sunday on or after a day. */
function getSunday(year: number, month: number, day: number, hour: number): number {
  const weekday = new Date(Date.UTC(year, month, day)).getUTCDay();
  // The remainder keeps a day that is already a Sunday, where 7 - 0 would skip a week. For 8 March
  // 2024, a Friday, it adds 7 - 5 = 2 and gives 10 March.
  return Date.UTC(year, month, day + ((7 - weekday) % 7), hour);
}

function serializeTime(instant: number): string {
  // The pattern is used only for its length of 19, which cuts off the milliseconds and the Z.
  return new Date(instant).toISOString().slice(0, 'yyyy-MM-ddTHH:mm:ss'.length);
}
