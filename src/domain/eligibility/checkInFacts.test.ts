/*
 * Checks how the airline's rules for individual passengers and flights add up to one answer for
 * the trip. The first test covers the combination of passengers, the second the cut-off, which
 * closes check-in before departure.
 */
import { FlightStatus } from '@/model/enumerations';

import {
  makeJourney,
  makePassengerSegment,
  makeSegment,
  makeTrip,
} from '../../../tests/support/bookings';
import { makeBusinessRules, makeUpcomingFlight } from '../../../tests/support/businessRules';
import { getCheckInFacts } from './checkInFacts';

/**
 * These three describe one passenger on one flight. In the table below, each inner list is a
 * passenger and each entry in it a flight.
 */
const atDesk = { canCheckIn: false };
const done = { canCheckIn: false, isCheckedIn: true };
const left = { canCheckIn: true };

// A single open flight of a single passenger is enough. In the last row no entry has canCheckIn
// set, so nothing is left to do in the app.
test.each([
  ['only one of two passengers has to see an agent', true, [[left], [atDesk]]],
  ['a passenger is checked in only for the first of two flights', true, [[done, left]]],
  ['all passengers are checked in or have to see an agent', false, [[done, done], [atDesk]]],
])('if %s, check-in is still possible: %s', (_when, expected, passengers) => {
  const businessRules = makeBusinessRules([]);
  businessRules.result.upComingFlights = [makeUpcomingFlight(passengers)];
  const trip = makeTrip({
    journey: makeJourney({ journeyKey: 'key', designator: { origin: 'YYZ' } }),
  });
  expect(getCheckInFacts({ trip, businessRules }).brevanBusinessRulesCanCheckIn).toBe(expected);
});

test('after the cut-off, check-in is not available, although the flight has not left', () => {
  const passengerSegment = [makePassengerSegment()];
  const trip = makeTrip({
    journey: makeJourney({
      journeyKey: 'key',
      designator: { origin: 'YYZ' },
      segments: [makeSegment({ passengerSegment })],
    }),
    utcDeparture: new Date(Date.now() + 3_600_000),
  });
  // The two runs differ only in isPastCutOff. The first has to be true, as it proves that the
  // other conditions are met and that the cut-off alone causes the second result.
  const isAvailable = (isPastCutOff: boolean) => {
    const businessRules = makeBusinessRules([]);
    businessRules.result.upComingFlights = [{ ...makeUpcomingFlight([[left]]), isPastCutOff }];
    const [status, underlyingStatus] = [FlightStatus.OnTime, FlightStatus.OnTime];
    return getCheckInFacts({ trip, businessRules, status, underlyingStatus }).isAvailableForCheckin;
  };
  expect([isAvailable(false), isAvailable(true)]).toEqual([true, false]);
});
