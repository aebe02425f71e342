/*
 * Checks the countdown to a departure and the moment from which a flight counts as past, with
 * fixed values for the present time. The trips leave from Vancouver, so that the day there differs
 * from the day in UTC.
 */
import { makeBooking, makeJourney } from '../../../tests/support/bookings';
import { convertToTimeZone } from '../dates/timeZones';
import type { TimeZone } from '../records/station';
import { getTimeUntilDeparture, isDeparturePast } from './trips';

/**
 * The variations are minutes from UTC: -420 within the listed period, -480 outside it.
 */
const VANCOUVER: TimeZone = {
  timeZoneCode: 'PT',
  standardVariation: -480,
  timeZoneVariations: [
    { startUtc: '2030-03-10T10:00:00', endUtc: '2030-11-03T09:00:00', variation: -420 },
  ],
};

function makeTrip(departure: string) {
  const instant = convertToTimeZone(VANCOUVER, departure);
  const journey = makeJourney();
  return {
    origin: 'YVR',
    destination: 'YYZ',
    departure,
    arrival: departure,
    originTimeZone: VANCOUVER,
    utcDeparture: instant,
    utcArrival: instant,
    lastDeparture: instant,
    journeyKey: 'key',
    legKeys: [],
    booking: makeBooking(),
    journey,
    connectedJourneys: [journey],
  };
}

// In the second case it is 23:59 on 30 April in Vancouver, so one midnight lies ahead. In the
// last, the clocks go back between 00:30 and 22:00, which makes 22.5 hours, or 81,000 seconds,
// instead of 21.5.
test.each([
  ['the same evening', '2030-05-01T23:00:00', '2030-05-02T05:00:00Z', 3_600, 0],
  ['the evening before', '2030-05-01T23:00:00', '2030-05-01T06:59:00Z', 82_860, 1],
  ['the day after', '2030-05-01T23:00:00', '2030-05-02T07:00:00Z', -3_600, -1],
  ['a night on which the clocks change', '2030-11-03T22:00:00', '2030-11-03T07:30:00Z', 81_000, 0],
])('time until a departure from Vancouver, on %s there', (_when, departure, now, seconds, days) => {
  expect(getTimeUntilDeparture(makeTrip(departure), new Date(now))).toEqual([seconds, days]);
});

test('a flight counts as past more than an hour after its departure', () => {
  const { utcDeparture } = makeTrip('2030-05-01T23:00:00');
  // The departure is at 06:00 UTC, so this is exactly one hour later, which is not yet past.
  expect(isDeparturePast(utcDeparture, new Date('2030-05-02T07:00:00Z'))).toBe(false);
  expect(isDeparturePast(utcDeparture, new Date('2030-05-02T07:00:01Z'))).toBe(true);
});
