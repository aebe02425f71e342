/** @sandbox */
import { Cache } from '@/cache';
import { phone } from '@/platform/phone.web';
import { signInUser, signOutUser } from '@/services/session';

import { calmDown, getRequests, misbehave, untilAsked } from '../../../tests/support/airline';
import { fetchBookings } from './loadBookings';
import { fetchBookingRetrieve } from './retrieveBooking';
import { deleteCachedBooking } from './storedBookings';
import type { TripLists } from './tripLists';

const KIM = { username: 'kim@brevan.test', password: 'Brevan123' };
const KIMS_BOOKINGS = ['TRIP01', 'TRIP02', 'TRIP03', 'TRIP04', 'TRIP05', 'TRIP06'];
const HOUR = 3_600_000;

const LIST = 'v1/user/bookingsbypassenger';
const BOOKING = 'graph/GetBooking';

const retrieve = (recordLocator: string, lastName = 'Reed') =>
  fetchBookingRetrieve(recordLocator, undefined, lastName);

const getNames = ({ past, future }: TripLists) =>
  [...past, ...future].map(({ booking }) => booking.recordLocator);

beforeEach(calmDown);
afterEach(async () => {
  phone.clockAheadMs = 0;
  await calmDown();
  await Cache.write(transaction => transaction.reset());
});

describe('a member', () => {
  beforeEach(async () => {
    await signInUser(KIM);
    await calmDown();
  });
  afterAll(signOutUser);

  test('sees the next departures first, then all, and each booking is asked for once', async () => {
    await retrieve('ONEWAY');
    const openedAt = new Date();
    const first = await fetchBookings({ maxBookings: 4 });
    expect(getNames(first)).toEqual(KIMS_BOOKINGS.slice(0, 4));

    const all = await fetchBookings({ freshSince: openedAt });
    expect(getNames(all).sort()).toEqual(['ONEWAY', ...KIMS_BOOKINGS]);
    expect(await getRequests(BOOKING)).toHaveLength(7);

    // The answers to a load tell less than a retrieval did.
    const retrieved = all.future.find(({ booking }) => booking.recordLocator === 'ONEWAY');
    expect(retrieved?.booking.payments).toHaveLength(1);
  });

  test.each([
    { what: 'the list of bookings', path: LIST, times: 1, unread: undefined },
    { what: 'one booking', path: BOOKING, times: 1, unread: 1 },
    { what: 'any booking', path: BOOKING, times: 6, unread: undefined },
    { what: 'the time zone', path: 'timezones/ET', times: 1, unread: 0 },
  ])('keeps the stored trips when $what cannot be read', async ({ path, times, unread }) => {
    const fault = { path, times, kind: 'status', status: 400 } as const;
    await misbehave(fault);
    const load = fetchBookings();
    if (unread === undefined) {
      await expect(load).rejects.toThrow();
    } else {
      const { future, unreadBookings } = await load;
      expect(unreadBookings).toHaveLength(unread);
      expect(future).toHaveLength(KIMS_BOOKINGS.length - unread);
    }

    await fetchBookings();
    await misbehave(fault);
    const stored = await fetchBookings();
    expect([getNames(stored), stored.unreadBookings]).toEqual([KIMS_BOOKINGS, []]);
  });

  test('sees and keeps nothing that was overtaken on its way', async () => {
    await fetchBookings();
    await calmDown();
    await misbehave({ path: BOOKING, times: 12, kind: 'delay', delayMs: 300 });

    const load = fetchBookings();
    await untilAsked(BOOKING);
    await deleteCachedBooking('TRIP03');
    expect(getNames(await load)).not.toContain('TRIP03');

    await calmDown();
    await misbehave({ path: BOOKING, times: 6, kind: 'delay', delayMs: 300 });
    const lastLoad = fetchBookings();
    await untilAsked(BOOKING);
    await signOutUser();
    expect(getNames(await lastLoad)).toEqual([]);
    expect(await Cache.objects('CacheBooking')).toEqual([]);
  });
});

describe('a guest', () => {
  test('keeps what cannot be refreshed, and sees it without a connection', async () => {
    await retrieve('ONEWAY');
    await retrieve('ONTIME');
    await misbehave({ path: BOOKING, kind: 'cut' });
    const refreshed = await fetchBookings({ isAnonymousUser: true });
    expect(getNames(refreshed)).toEqual(['ONTIME', 'ONEWAY']);

    await calmDown();
    phone.clockAheadMs = 25 * HOUR;
    expect(getNames(await fetchBookings({ fromCache: true }))).toEqual(['ONTIME', 'ONEWAY']);
    expect(await getRequests()).toEqual([]);
  });

  test.each([
    [0.9, { future: 1, past: 0 }],
    [1.1, { future: 0, past: 1 }],
    [47.9, { future: 0, past: 1 }],
    [48.1, { future: 0, past: 0 }],
  ])('finds a trip that left %s hours ago among %o', async (hours, expected) => {
    const { userTrips } = await retrieve('ONEWAY');
    const departure = userTrips[0]?.utcDeparture.getTime() ?? NaN;
    phone.clockAheadMs = departure + hours * HOUR - Date.now();
    const { future, past } = await fetchBookings({ fromCache: true });
    expect({ future: future.length, past: past.length }).toEqual(expected);
  });

  test.each([
    ['is right', 'ONEWAY', 'Reed', undefined, 1, false, false],
    ['does not fit the name', 'ONEWAY', 'Reid', undefined, 0, false, false],
    ['is of a trip long ago', 'LANDED', 'Reed', undefined, 0, true, false],
    ['cannot be looked up', 'ONEWAY', 'Reed', 503, 0, false, true],
  ])('whose confirmation number %s', async (...row) => {
    const [, recordLocator, lastName, status, trips, isPastBooking, isUnanswered] = row;
    if (status) await misbehave({ path: 'v2/booking/retrieve', kind: 'status', status, times: 4 });
    const retrieved = await retrieve(recordLocator, lastName);
    expect(retrieved).toMatchObject({ isPastBooking, isUnanswered });
    expect(retrieved.userTrips).toHaveLength(trips);
  });
});
