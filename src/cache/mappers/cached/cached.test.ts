import { makeBooking } from '../../../../tests/support/bookings';
import { CacheBooking } from '../../classes/cacheBooking';
import { mapCacheBookingToMemory } from './records';

test('a stored booking is mapped only once, to a record without the fields of the store', () => {
  const record = makeBooking({ journeys: [{ segments: [] }] });
  const stored = Object.assign(new CacheBooking(), record, { lastModified: 1 });

  const booking = mapCacheBookingToMemory(stored);
  expect(booking).toStrictEqual(record);
  expect(mapCacheBookingToMemory(stored)).toBe(booking);
});
