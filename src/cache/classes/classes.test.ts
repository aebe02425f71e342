import { toFilter } from '../store/cacheQuery';
import { CacheAirport } from './cacheAirport';
import { CacheFlightInformation } from './cacheFlightInformation';
import { CacheMarket } from './cacheMarket';
import { CacheNavitaireUser } from './cacheNavitaireUser';
import { CacheNotification } from './cacheNotification';
import { CacheFlightSearchQuery } from './cacheSession';
import { CacheSsrAvailability, CacheSsrInfo } from './cacheSsr';
import { CacheStation, CacheTimeZone } from './cacheStation';

const now = new Date(2030, 6, 10, 12);
const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;

beforeEach(() => jest.useFakeTimers({ now }));

test.each([
  [CacheAirport, 30 * MINUTE],
  [CacheNavitaireUser, 30 * MINUTE],
  [CacheStation, 24 * HOUR],
  [CacheTimeZone, 24 * HOUR],
  [CacheMarket, 5 * MINUTE],
  [CacheFlightInformation, 60 * SECOND],
  [CacheSsrInfo, 300 * SECOND],
  [CacheSsrAvailability, 60 * SECOND],
])('%p expires after its age limit, and if its time of writing is in the future', (...row) => {
  const [storedClass, limit] = row;
  const isExpired = (age: number) =>
    Object.assign(new storedClass(), { lastModified: now.getTime() - age }).isExpired();
  expect([limit + 1, limit, 0, -1].map(isExpired)).toEqual([true, false, false, true]);
});

test.each([
  ['without a departure never expires', undefined, false],
  ['expires 48 hours after the departure', 48 * HOUR, true],
  ['does not expire a moment earlier', 48 * HOUR - 1, false],
])('a notification %s', (_what, age, expected) => {
  const departureDate = age && now.getTime() - age;
  expect(Object.assign(new CacheNotification(), { departureDate }).isExpired()).toBe(expected);
});

test('flight searches are offered until midnight', () => {
  const isOffered = toFilter(CacheFlightSearchQuery.filterByExpiration());
  const dates = [
    new Date(2030, 6, 9, 23, 59, 59, 999),
    new Date(2030, 6, 10),
    new Date(2030, 6, 10, 23, 59, 59, 999),
    new Date(2030, 6, 11),
  ];
  expect(dates.map(date => isOffered({ date: date.getTime() }))).toEqual([
    false,
    true,
    true,
    false,
  ]);
});
