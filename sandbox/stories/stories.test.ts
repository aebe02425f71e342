/** @jest-environment node */
import { getBalance } from '../airline/amounts';
import { checkInWindow } from '../airline/checkIn';
import { departureStatus, getFlight } from '../airline/schedule';
import { HOUR } from '../airline/time';
import { createWorld } from '../createWorld';
import { STORIES } from '.';

/**
 * Months count from 0 in `Date.UTC`, so the first seven starts are on 2 May. The others are chosen
 * for Eastern time: 06:30Z on 10 March is 01:30 in Toronto, half an hour before the clocks go
 * forward.
 */
const STARTS = [
  ...[0, 4, 8, 12, 16, 20, 23].map(hour => new Date(Date.UTC(2030, 4, 2, hour, 55))),
  new Date('2030-03-10T00:30Z'), // the next day is an hour shorter
  new Date('2030-03-10T04:30Z'),
  new Date('2030-03-10T06:30Z'), // shortly before the clocks change
  new Date('2030-11-02T04:30Z'), // the next day is an hour longer
  new Date('2030-12-31T23:30Z'),
];

test.each(STARTS)('all stories work if the sandbox starts at %p', start => {
  const world = createWorld(start);
  // An unknown record locator gives an empty list and no error, so the checks below must also
  // notice when flights are missing.
  const getSegments = (recordLocator: string) =>
    world.bookings.get(recordLocator)?.journeys.flatMap(({ segments }) => segments) ?? [];
  const getFlights = (recordLocator: string) =>
    getSegments(recordLocator).map(({ flightKey }) => getFlight(world.schedule, flightKey));
  const getStatuses = (recordLocator: string) =>
    getFlights(recordLocator).map(flight => departureStatus(flight, start));

  // A map keeps the order of insertion, so this checks the order of the bookings too. Two stories
  // with the same locator would share one key and fail here.
  expect([...world.bookings.keys()]).toEqual(STORIES.map(({ recordLocator }) => recordLocator));
  const unpaid = [...world.bookings.values()].filter(it => getBalance(it).balanceDue !== 0);
  expect(unpaid.map(({ recordLocator }) => recordLocator)).toEqual(['UNPAID']);

  for (const recordLocator of [
    'ONTIME',
    'FAMILY',
    'SEARCH',
    'SUNSET',
    'ATDESK',
    'PASSES',
    'ONWARD',
    'BORDER',
    'BASICS',
    'KITTEN',
    'SILENT',
    'DOUBLE',
    'COUPLE',
  ]) {
    const [first] = getFlights(recordLocator);
    // Without a flight the departure counts as 1970, which makes the hours negative and fails the
    // next check.
    const hoursAhead = ((first?.departsAt.getTime() ?? 0) - start.getTime()) / HOUR;
    expect(hoursAhead).toBeGreaterThan(2);
    expect(hoursAhead).toBeLessThan(23);
  }
  const checkedIn = ['PASSES', 'ONWARD', 'ERRAND'].flatMap(getSegments);
  // The loop below would pass without checking anything if the lists were empty. The fixed length
  // prevents that.
  expect(checkedIn).toHaveLength(5);
  for (const passenger of checkedIn.flatMap(({ passengers }) => passengers)) {
    expect(passenger).toMatchObject({
      liftStatus: 'CheckedIn',
      seat: { isSaved: true },
      boardingSequence: expect.any(Number),
    });
  }

  const errand = getFlights('ERRAND').map(flight => checkInWindow(flight, start));
  expect(errand).toEqual(['open', 'open']);

  // These lists hold one status per flight in order of travel, so they also fix how many flights
  // each booking has.
  expect(getStatuses('CANCEL')).toEqual(['Cancelled']);
  expect(getStatuses('REBOOK')).toEqual(['Default']);
  expect(getStatuses('GOHOME')).toEqual(['Departed', 'Default']);
  expect(getStatuses('POCKET')).toEqual(['Departed', 'Default']);
  expect(getStatuses('LANDED')).toEqual(['Departed', 'Departed']);
  expect(getStatuses('DELAYS')).toEqual(['Delayed']);
  const [delayed] = getFlights('DELAYS');
  // The first ten characters are the date: the delay has to carry the departure into another day.
  expect(delayed?.estimatedDeparture.slice(0, 10)).not.toBe(delayed?.departure.slice(0, 10));
});
