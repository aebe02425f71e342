import { makeBooking } from '../../../../tests/support/bookings';
import { CacheBooking } from '../../classes/cacheBooking';
import { cloneBooking } from './clones';
import { mapCacheBookingToMemory } from './records';

test('a stored booking has one record without bookkeeping, and clones of it are free to change', () => {
  const record = makeBooking({ journeys: [{ segments: [] }] });
  const stored = Object.assign(new CacheBooking(), record, { lastModified: 1 });

  const booking = mapCacheBookingToMemory(stored);
  expect(booking).toStrictEqual(record);
  expect(mapCacheBookingToMemory(stored)).toBe(booking);

  cloneBooking(booking).journeys[0]?.segments.push({ legs: [], fares: [], passengerSegment: [] });
  expect(booking).toEqual(record);
  expect(stored.journeys).toEqual([{ segments: [] }]);
});
