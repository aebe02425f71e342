/** @sandbox */
import { Cache, CacheWriteMode } from '@/cache';
import { addDaysToDate, formatIsoDay } from '@/model/dates';
import { FlightStatus } from '@/model/enumerations';
import type { FlightInformationItem } from '@/model/records';

import {
  changeAnyFlight,
  clearFaultsAndRequests,
  injectFault,
} from '../../../tests/support/airline';
import { makeFlightInformationItem } from '../../../tests/support/flightUpdates';
import { getJourneys } from './journeys';
import { lookUpFlights } from './lookUpFlights';

const date = formatIsoDay(addDaysToDate(new Date(), 30));

/** Stores a feed as if it had just been received. */
const storeFeed = (flights: FlightInformationItem[] = []) =>
  Cache.write(transaction => {
    const days = { startDate: new Date(date), endDate: addDaysToDate(new Date(date), 2) };
    const feed = { identifier: date, flights, ...days };
    transaction.create('CacheFlightInformation', feed, CacheWriteMode.LOOSE);
  });

test('a flight that only the reservation system has keeps its status while that does not respond', async () => {
  await storeFeed();
  await changeAnyFlight('QB244', { date, isCancelled: true });
  const journeys = await getJourneys({ beginDate: date, origin: 'YYZ', destination: 'YYG' });
  const search = { date, journeys, isThrough: false };
  const { flights: shown, failure } = await lookUpFlights(search);
  expect(failure).toBeUndefined();
  expect(shown.map(({ status }) => status)).toContain(FlightStatus.Cancelled);

  await injectFault({ path: 'graph/tripStatusByLegKeys', kind: 'cut', times: 99 });
  const first = await lookUpFlights(search);
  expect(first.failure).toBeDefined();
  expect(first.flights.map(({ status }) => status)).not.toContain(FlightStatus.Cancelled);
  const refreshed = await lookUpFlights({ ...search, shown });
  expect(refreshed.failure).toBeDefined();
  expect(refreshed.flights).toEqual(shown);
  await clearFaultsAndRequests();
});

test('a flight with a stop is not confused with another one that leaves hours later with the same number', async () => {
  const journeys = await getJourneys({ beginDate: date, carrierCode: 'QB', identifier: '330' });
  const [whole] = journeys;
  const late = {
    flightNumber: 'QB330',
    flightDate: date,
    departureStatus: 'Delayed',
    scheduledDepartureTime: `${date}T23:10`,
  };
  await storeFeed([
    makeFlightInformationItem({ ...late, arrivalStation: 'YYT' }),
    makeFlightInformationItem({ ...late, arrivalStation: 'YUL' }),
  ]);
  const { flights } = await lookUpFlights({ date, journeys, isThrough: true });
  expect(flights[0]?.times.departure).toBe(whole?.departure);
  expect(flights.map(({ status }) => status)).toEqual(flights.map(() => FlightStatus.OnTime));
});
