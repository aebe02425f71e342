/** @sandbox */
import { Cache } from '@/cache';
import { openDatabase } from '@/platform/database';

import { clearFaultsAndRequests } from '../../tests/support/airline';
import { getBoardingPasses } from './boardingPasses/getBoardingPasses';
import { fetchBookingRetrieve } from './bookings/retrieveBooking';

async function fillPhone() {
  await Cache.objects('CacheBooking');
  const file = await openDatabase('cache.db');
  const sql = `CREATE TRIGGER refuse BEFORE INSERT ON objects
    BEGIN SELECT RAISE(ABORT, 'disk full'); END`;
  await file.write([{ sql }]);
  await file.close();
}

test('a trip is found and its boarding passes are shown even if the phone is full', async () => {
  await clearFaultsAndRequests();
  await fillPhone();
  const { userTrips, isPhoneFull } = await fetchBookingRetrieve('PASSES', 'Reed');
  expect(isPhoneFull).toBe(true);
  const [trip] = userTrips;
  if (!trip) throw new Error('The trip is missing');
  expect(trip.originTimeZone).toBeDefined();

  const { passes } = await getBoardingPasses(trip.booking, trip.journey);
  expect(passes[0]?.barcode).toBeTruthy();
  expect(await Cache.objects('CacheBooking')).toEqual([]);
});
