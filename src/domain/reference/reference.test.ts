/** @sandbox */
import { act, renderHook, waitFor } from '@testing-library/react';

import { Cache, CacheProvider } from '@/cache';
import { convertLocalToUtc } from '@/model/dates';
import { phone } from '@/platform/phone.web';

import {
  clearFaultsAndRequests,
  fetchRecordedRequests,
  injectFault,
} from '../../../tests/support/airline';
import { fetchFlightInformation } from '../flights/flightInformation';
import { fetchAirports, getAirports, useAirports } from './airports';
import { getMarkets } from './markets';
import { fetchStation, fetchTimeZone, getTimeZone } from './stations';

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const DAY = 24 * 60 * MINUTE;
const startDate = convertLocalToUtc('2030-05-02');

const countRequests = async (path: string) => (await fetchRecordedRequests(path)).length;

beforeEach(clearFaultsAndRequests);
afterEach(async () => {
  phone.clockAheadMs = 0;
  await Cache.write(transaction => {
    transaction.reset();
    transaction.deleteAll('CacheMarket');
  });
});

test.each([
  ['airports', 'v1/airports', 30 * MINUTE, getAirports],
  ['stations', 'stations/YYZ', DAY, () => fetchStation('YYZ')],
  ['time zones', 'timezones/ET', DAY, () => fetchTimeZone('ET')],
  ['markets', 'graph/Marketv2BusinessModel', 5 * MINUTE, () => getMarkets(undefined)],
  ['flights', 'flightinformation', MINUTE, () => loadFlights(undefined, 'YYZ')],
])('%s are requested once, refreshed when outdated, and kept if that fails', async (...row) => {
  const [, path, keptMs, load] = row;
  await Promise.all([load(), load()]);
  phone.clockAheadMs = keptMs - SECOND;
  const stored = await load();
  expect(await countRequests(path)).toBe(1);

  phone.clockAheadMs = keptMs + SECOND;
  await injectFault({ path, kind: 'status', status: 400 });
  expect(await load()).toEqual(stored);
  await waitFor(async () => expect(await countRequests(path)).toBe(2));

  expect(await load()).toEqual(stored);
  await waitFor(async () => expect(await countRequests(path)).toBe(3));
});

async function loadFlights(isConnected: boolean | undefined, departureAirport?: string) {
  return (await fetchFlightInformation({ departureAirport, startDate, isConnected })).flights;
}

test('offline, stored markets and flights are returned without a request, however old they are', async () => {
  const markets = await getMarkets(false);
  const flights = await loadFlights(false);
  expect(new Set(flights.map(({ departureStation }) => departureStation)).size).toBeGreaterThan(1);
  await clearFaultsAndRequests();

  phone.clockAheadMs = 10 * MINUTE;
  expect(await getMarkets(false)).toEqual(markets);
  expect(await loadFlights(false)).toEqual(flights);
  expect(await fetchRecordedRequests()).toEqual([]);

  await loadFlights(true);
  await fetchFlightInformation({ startDate, isConnected: true, ignoreCache: true });
  expect(await countRequests('flightinformation')).toBe(2);
});

test('flights of past days are deleted when new ones are stored', async () => {
  const today = () => convertLocalToUtc(new Date(Date.now() + phone.clockAheadMs));
  const load = () =>
    fetchFlightInformation({ departureAirport: 'YYZ', startDate: today(), isConnected: true });
  const countStored = async () => (await Cache.objects('CacheFlightInformation')).length;
  await load();
  phone.clockAheadMs = 2 * DAY;
  await load();
  expect(await countStored()).toBe(2);
  phone.clockAheadMs = 5 * DAY;
  await load();
  expect(await countStored()).toBe(2);
});

test('screens get the airports that travellers can fly to, and keep outdated ones until they are loaded again', async () => {
  const { result } = renderHook(useAirports, { wrapper: CacheProvider });
  await act(fetchAirports);
  const codes = result.current.map(({ iataCode }) => iataCode);
  expect(codes).toContain('LHR');
  expect(codes).not.toContain('YTO');

  phone.clockAheadMs = DAY;
  const later = renderHook(useAirports, { wrapper: CacheProvider });
  await waitFor(() => expect(later.result.current).toHaveLength(codes.length));
  await waitFor(async () => expect(await countRequests('v1/airports')).toBe(2));
});

test('getTimeZone returns the time zone of a station', async () => {
  expect(await getTimeZone('YVR')).toMatchObject({ timeZoneCode: 'PT', standardVariation: -480 });
});
