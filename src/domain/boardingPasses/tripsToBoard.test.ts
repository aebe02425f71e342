/** @sandbox */
import { Cache, CacheWriteMode } from '@/cache';
import { phone } from '@/platform/phone.web';
import { getNewUserToken, provideTripsToBoard, signInUser } from '@/services/session';

import {
  changeFlight,
  clearFaultsAndRequests,
  holdResponse,
  injectFault,
  resetSandbox,
  waitUntilRequested,
} from '../../../tests/support/airline';
import { setDeviceTimeZone } from '../../../tests/support/deviceTimeZone';
import { getBookingTrips } from '../bookings/bookingTrips';
import { fetchBookings } from '../bookings/fetchBookings';
import { fetchBookingRetrieveAsBooking } from '../bookings/retrieveBooking';
import { getBoardingPasses } from './getBoardingPasses';
import { loadBoardingPasses } from './loadBoardingPasses';
import { findTripsToBoard } from './tripsToBoard';

const KIM = { username: 'kim@brevan.test', password: 'Brevan123' };
const HOUR = 3_600_000;

// If the app read the departure times in this time zone, the flights would have left already.
setDeviceTimeZone('Asia/Kolkata');

const listStored = async (className: 'CacheBooking' | 'CacheBoardingPasses') =>
  (await Cache.objects(className)).map(({ recordLocator }) => recordLocator);

async function holdPass() {
  const booking = await fetchBookingRetrieveAsBooking('PASSES', 'Reed');
  await getBookingTrips(booking); // loads the time zones, as Home does
  const [journey] = booking.journeys;
  if (!journey) throw new Error('There is nothing to board');
  const { updatedPasses } = await getBoardingPasses(booking, journey);
  await updatedPasses;
  return { booking, journeyKey: journey.journeyKey ?? '' };
}

async function refuseCredentials() {
  phone.credentials = { ...KIM, password: 'changed on the web' };
  await expect(getNewUserToken()).rejects.toThrow('Credentials');
}

beforeEach(async () => {
  provideTripsToBoard(findTripsToBoard);
  await resetSandbox();
  await signInUser(KIM);
});
afterEach(async () => {
  phone.network = 'online';
  phone.clockAheadMs = 0;
  await clearFaultsAndRequests();
});

test('if the password was changed on the web, the boarding passes stay available offline, and all else is deleted', async () => {
  const pass = await holdPass();
  await fetchBookingRetrieveAsBooking('ONTIME', 'Reed');

  const release = await holdResponse('graph/GetBooking', { times: 9 });
  const load = fetchBookings(); // would store six more bookings
  await waitUntilRequested('graph/GetBooking');
  // An earlier version of the app has stored the passport data, too.
  const { LOOSE } = CacheWriteMode;
  await Cache.beginLoad().write(it => it.create('CacheBooking', pass.booking, LOOSE));
  expect(JSON.stringify(await Cache.objects('CacheBooking'))).toContain('nationality');
  await refuseCredentials();
  await release();
  await load;
  expect(await listStored('CacheBooking')).toEqual(['PASSES']);
  expect(await listStored('CacheBoardingPasses')).toEqual(['PASSES']);
  expect(await Cache.objects('CacheNavitaireUser')).toEqual([]);
  expect(JSON.stringify(await Cache.objects('CacheBooking'))).not.toMatch(
    /nationality|dateOfBirth/,
  );

  phone.network = 'offline';
  const show = jest.fn();
  await loadBoardingPasses(pass, show);
  expect(show.mock.lastCall[0].passes).toHaveLength(2);
});

test.each([
  [
    'is kept two hours after the scheduled departure, because the flight may be late',
    0,
    2,
    ['PASSES'],
    '',
  ],
  ['is deleted five hours after the scheduled departure', 0, 5, [], ''],
  ['is kept for longer if the live feed shows a delay', 360, 5, ['PASSES'], 'tripStatusByLegKeys'],
  [
    'is kept for longer if the reservation system shows a delay',
    360,
    5,
    ['PASSES'],
    'flightinformation',
  ],
])(
  'after the credentials were refused, a boarding pass %s',
  async (_flight, delayMinutes, hoursAfterTimetable, kept, silent) => {
    if (silent) await injectFault({ path: silent, kind: 'status', status: 400, times: 9 });
    await changeFlight('PASSES', { delayMinutes });
    await holdPass();
    const [trip] = await findTripsToBoard();
    const departure = trip?.utcDeparture.getTime() ?? 0;
    phone.clockAheadMs = departure + hoursAfterTimetable * HOUR - Date.now();

    await refuseCredentials();
    expect(await listStored('CacheBoardingPasses')).toEqual(kept);
    expect((await findTripsToBoard()).map(({ booking }) => booking.recordLocator)).toEqual(kept);
  },
);
