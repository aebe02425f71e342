/** @sandbox */
import { Cache } from '@/cache';
import { type BookingQueryData, graphClient } from '@/graphql';
import { convertLocalToUtc, convertToTimeZone } from '@/model/dates';
import type { UserTrip } from '@/model/records';
import { phone } from '@/platform/phone.web';
import { signInUser, signOutUser } from '@/services/session';

import {
  clearFaultsAndRequests,
  changeFlight,
  fetchRecordedRequests,
  holdResponse,
  injectFault,
  waitUntilRequested,
} from '../../../tests/support/airline';
import { renameElsewhere } from '../../../tests/support/otherDevice';
import { retrieveTrip } from '../../../tests/support/retrieveTrip';
import { retrieveTrips } from '../bookingDetails/shownTrips';
import { getBoardingPasses } from '../boardingPasses/getBoardingPasses';
import { fetchFlightInformation } from '../flights/flightInformation';
import { fetchTripUpdates } from '../flights/tripUpdates';
import { getTimeZone } from '../reference/stations';
import { fetchBookings } from './fetchBookings';
import { fetchBookingRetrieve } from './retrieveBooking';
import { deleteCachedBooking } from './storedBookings';
import type { TripLists } from './tripLists';

const KIM = { username: 'kim@brevan.test', password: 'Brevan123' };
const KIMS_BOOKINGS = ['TRIP01', 'TRIP02', 'TRIP03', 'TRIP04', 'TRIP05', 'TRIP06'];
const HOUR = 3_600_000;

const LIST = 'v1/user/bookingsbypassenger';
const BOOKING = 'graph/GetBooking';

const retrieve = (recordLocator: string, lastName = 'Reed') =>
  fetchBookingRetrieve(recordLocator, lastName);

const getNames = ({ past, future }: TripLists) =>
  [...past, ...future].map(({ booking }) => booking.recordLocator);

const getStoredPasses = () => Cache.objects('CacheBoardingPasses');

/** Timestamps, and fields that a refresh neither returns nor keeps, because they are soon outdated. */
const SHORT_LIVED = [
  'lastModified',
  'timetableReadAt',
  'pointsBalanceDue',
  'authorizedBalanceDue',
  'isConfirming',
];
const omitShortLived = (booking: object | undefined): unknown =>
  JSON.parse(
    JSON.stringify(booking, (name, value) => (SHORT_LIVED.includes(name) ? undefined : value)),
  );

beforeEach(clearFaultsAndRequests);
afterEach(async () => {
  phone.clockAheadMs = 0;
  phone.network = 'online';
  await clearFaultsAndRequests();
  await Cache.write(transaction => transaction.reset());
});

describe('a member', () => {
  beforeEach(async () => {
    await signInUser(KIM);
    await clearFaultsAndRequests();
  });
  afterAll(signOutUser);

  test('sees the next departures first, then all trips, and each booking is loaded once', async () => {
    await retrieve('ONEWAY');
    const openedAt = new Date();
    const first = await fetchBookings({ maxBookings: 4 });
    expect(getNames(first)).toEqual(KIMS_BOOKINGS.slice(0, 4));

    const all = await fetchBookings({ freshSince: openedAt });
    expect(getNames(all).sort()).toEqual(['ONEWAY', ...KIMS_BOOKINGS]);
    expect(await fetchRecordedRequests(BOOKING)).toHaveLength(7);

    // A refresh returns no payments, so those from the retrieval are kept.
    const retrieved = all.future.find(({ booking }) => booking.recordLocator === 'ONEWAY');
    expect(retrieved?.booking.payments).toHaveLength(1);
  });

  test('sees the next departure first, even if the phone is in a time zone far to the east', async () => {
    const [next] = (await fetchBookings()).future;
    if (!next) throw new Error('The trip is missing');
    await Cache.write(transaction => transaction.reset());
    phone.clockAheadMs = next.utcDeparture.getTime() - 2 * HOUR - Date.now();
    const { future } = await fetchBookings({ maxBookings: 1 });
    expect(getNames({ future, past: [] })).toEqual([next.booking.recordLocator]);
  });

  test('sees the next departures without waiting for time zones', async () => {
    const release = await holdResponse('resources/stations/*', { times: 9 });
    await fetchBookings({ maxBookings: 4 });
    expect(await fetchRecordedRequests('timezones/ET')).toEqual([]);
    await release();
    await fetchBookings();
    expect(await fetchRecordedRequests('timezones/ET')).toHaveLength(1);
  });

  test.each([
    { what: 'the list of bookings', path: LIST, times: 1, unread: undefined },
    { what: 'one booking', path: BOOKING, times: 1, unread: 1 },
    { what: 'any booking', path: BOOKING, times: 6, unread: undefined },
    { what: 'the time zone', path: 'timezones/ET', times: 1, unread: 0 },
  ])('sees the stored trips when $what cannot be loaded', async ({ path, times, unread }) => {
    const fault = { path, times, kind: 'status', status: 400 } as const;
    await injectFault(fault);
    const load = fetchBookings();
    if (unread === undefined) {
      await expect(load).rejects.toThrow();
    } else {
      const { future, unavailableBookings } = await load;
      expect(unavailableBookings).toHaveLength(unread);
      expect(future).toHaveLength(KIMS_BOOKINGS.length - unread);
    }

    await fetchBookings();
    await injectFault(fault);
    const stored = await fetchBookings();
    expect([getNames(stored), stored.unavailableBookings]).toEqual([KIMS_BOOKINGS, []]);
  });

  test('does not see a trip that is deleted while the trips load, nor any after signing out', async () => {
    await fetchBookings();
    await clearFaultsAndRequests();
    const release = await holdResponse(BOOKING, { times: 6 });

    const load = fetchBookings();
    await waitUntilRequested(BOOKING);
    await deleteCachedBooking('TRIP03');
    await release();
    expect(getNames(await load)).not.toContain('TRIP03');

    await clearFaultsAndRequests();
    await holdResponse(BOOKING, { times: 6 });
    const lastLoad = fetchBookings();
    await waitUntilRequested(BOOKING);
    await signOutUser();
    await release();
    expect(getNames(await lastLoad)).toEqual([]);
    expect(await Cache.objects('CacheBooking')).toEqual([]);
  });
});

describe('a guest', () => {
  test('keeps trips that cannot be refreshed, and sees them without a request', async () => {
    await retrieve('ONEWAY');
    await retrieve('ONTIME');
    await injectFault({ path: BOOKING, kind: 'cut' });
    const refreshed = await fetchBookings({ isAnonymousUser: true });
    expect(getNames(refreshed)).toEqual(['ONTIME', 'ONEWAY']);

    await clearFaultsAndRequests();
    phone.clockAheadMs = 25 * HOUR;
    expect(getNames(await fetchBookings({ fromCache: true }))).toEqual(['ONTIME', 'ONEWAY']);
    expect(await fetchRecordedRequests()).toEqual([]);
  });

  /** Sets the phone's clock to this many hours after the trip's scheduled departure. */
  const setClock = ({ utcDeparture }: UserTrip, hours: number) => {
    phone.clockAheadMs = utcDeparture.getTime() + hours * HOUR - Date.now();
  };
  const isToCome = async (trip: UserTrip, hours: number) => {
    setClock(trip, hours);
    return (await fetchBookings({ fromCache: true })).future.length > 0;
  };

  test.each([
    ['a day late', 'ONTIME', { delayMinutes: 25 * 60, liveTime: null }, 0, 25],
    ['late by an unknown time', 'ONTIME', { delayMinutes: 90, liveTime: '--:--' }, 2, 2],
    ['too late for its second flight', 'ONWARD', { delayMinutes: 10 * 60, liveTime: null }, 0, 10],
  ])('sees a trip that is %s as upcoming until an hour after it has left', async (...row) => {
    const [, recordLocator, update, receivedAfter, leavesAfter] = row;
    const trip = await retrieveTrip(recordLocator);
    await changeFlight(recordLocator, update);
    setClock(trip, receivedAfter);
    await fetchFlightInformation({
      departureAirport: trip.origin,
      startDate: convertLocalToUtc(trip.departure),
      isConnected: true,
    });

    await clearFaultsAndRequests();
    expect(await isToCome(trip, leavesAfter + 0.9)).toBe(true);
    expect(await isToCome(trip, leavesAfter + 1.1)).toBe(false);
    expect(await fetchRecordedRequests()).toEqual([]);
  });

  test.each([
    ['', 'ONTIME', []],
    [' of the first flight', 'ONWARD', []],
    [
      ', and the live feed does not respond',
      'ONTIME',
      [{ path: 'flightinformation', kind: 'cut', times: 99 }],
    ],
  ] as const)(
    'sees a late trip as upcoming after a refresh, although the phone had not received the delay%s',
    async (...row) => {
      const [, recordLocator, faults] = row;
      const trip = await retrieveTrip(recordLocator);
      await changeFlight(recordLocator, { delayMinutes: 600, liveTime: null });
      const layoverMs = trip.lastDeparture.getTime() - trip.utcDeparture.getTime();
      const hoursUntilOver = layoverMs / HOUR + 1.1;
      expect(await isToCome(trip, hoursUntilOver)).toBe(false);
      for (const fault of faults) await injectFault(fault);
      expect((await fetchBookings({ isAnonymousUser: true })).future).toHaveLength(1);
      expect(await isToCome(trip, hoursUntilOver)).toBe(true);
    },
  );

  test('sees a trip as upcoming for three more hours offline, unless a stored update says that it has left', async () => {
    const trip = await retrieveTrip('PASSES');
    expect(await isToCome(trip, 1.1)).toBe(false);
    phone.network = 'offline';
    expect(await isToCome(trip, 3.9)).toBe(true);
    expect(await isToCome(trip, 4.1)).toBe(false);

    const isToComeAfterUpdate = async (receivedAfter: number) => {
      phone.network = 'online';
      setClock(trip, receivedAfter);
      await fetchTripUpdates(trip);
      phone.network = 'offline';
      return isToCome(trip, 3.9);
    };
    expect(await isToComeAfterUpdate(0.4)).toBe(true);
    await changeFlight('PASSES', { delayMinutes: 90 });
    expect(await isToComeAfterUpdate(1.9)).toBe(true);
    await changeFlight('PASSES', { delayMinutes: -24 * 60 }); // so it has left by now
    expect(await isToComeAfterUpdate(2)).toBe(false);
  });

  test('sees a connecting trip as upcoming until an hour after its last flight has left', async () => {
    const trip = await retrieveTrip('ONWARD');
    const onward = trip.journey.segments[1]?.designator?.departure;
    if (!onward) throw new Error('The second flight is missing');
    const leavesAt = convertToTimeZone(await getTimeZone('YYZ'), onward);
    const leavesAfter = (leavesAt.getTime() - trip.utcDeparture.getTime()) / HOUR;
    expect(await isToCome(trip, leavesAfter + 0.9)).toBe(true);
    expect(await isToCome(trip, leavesAfter + 1.1)).toBe(false);
  });

  test.each([
    ['with its passes', 'PASSES'],
    ['whose first flight was flown days before', 'MIDWAY'],
  ])('keeps a booking %s for a month after its last flight, and no longer', async (_, story) => {
    const trip = (await retrieve(story)).userTrips.at(-1);
    if (!trip) throw new Error('The trip is missing');
    await getBoardingPasses(trip.booking, trip.journey);
    const lookAfter = async (days: number) => {
      setClock(trip, days * 24);
      await clearFaultsAndRequests();
      await fetchBookings({ isAnonymousUser: true });
      const kept = [...(await Cache.objects('CacheBooking')), ...(await getStoredPasses())];
      return [(await fetchRecordedRequests(BOOKING)).length, kept.length];
    };
    expect(await lookAfter(28)).toEqual([1, 2]);
    expect(await lookAfter(32)).toEqual([0, 0]);
  });

  test('keeps a booking without flights for a month, however often it is refreshed', async () => {
    await retrieve('ONEWAY');
    const query = graphClient.query.bind(graphClient);
    const querySpy = jest.spyOn(graphClient, 'query').mockImplementation(async options => {
      const { data, ...response } = await query<BookingQueryData>(options);
      return { ...response, data: { bookingsv2: { ...data?.bookingsv2, journeys: [] } } };
    });
    const isKeptAfter = async (days: number) => {
      phone.clockAheadMs = days * 24 * HOUR;
      await fetchBookings({ isAnonymousUser: true });
      return (await Cache.objects('CacheBooking')).length > 0;
    };
    const kept = [await isKeptAfter(0), await isKeptAfter(27), await isKeptAfter(32)];
    querySpy.mockRestore();
    expect(kept).toEqual([true, true, false]);
  });

  test.each(['FAMILY', 'LONDON', 'UNPAID'])(
    'keeps all data of %s when it is refreshed right after its retrieval',
    async recordLocator => {
      await retrieve(recordLocator);
      const [retrieved] = await Cache.objects('CacheBooking');
      await fetchBookings({ isAnonymousUser: true });
      const [refreshed] = await Cache.objects('CacheBooking');
      expect(omitShortLived(refreshed)).toEqual(omitShortLived(retrieved));
    },
  );

  test("loads a booking again that was stored while the phone's clock was ahead", async () => {
    phone.clockAheadMs = 24 * HOUR;
    await retrieve('ONEWAY');
    phone.clockAheadMs = 0;
    await fetchBookings({ isAnonymousUser: true, freshSince: new Date() });
    expect(await fetchRecordedRequests(BOOKING)).toHaveLength(1);
  });

  test.each([
    [0.9, { future: 1, past: 0 }],
    [1.1, { future: 0, past: 1 }],
    [47.9, { future: 0, past: 1 }],
    [48.1, { future: 0, past: 0 }],
  ])('sees a trip that left %s hours ago in these lists: %o', async (hours, expected) => {
    setClock(await retrieveTrip('ONEWAY'), hours);
    const { future, past } = await fetchBookings({ fromCache: true });
    expect({ future: future.length, past: past.length }).toEqual(expected);
  });

  test.each([
    ['is right', 'ONEWAY', 'Reed', undefined, 1, false, false],
    ['does not fit the name', 'ONEWAY', 'Reid', undefined, 0, false, false],
    ['is of a trip long ago', 'LANDED', 'Reed', undefined, 0, true, false],
    ['cannot be looked up', 'ONEWAY', 'Reed', 503, 0, false, true],
  ])('gets trips, or the reason for none, when the confirmation number %s', async (...row) => {
    const [, recordLocator, lastName, status, trips, isPastBooking, hasFailed] = row;
    if (status)
      await injectFault({ path: 'v2/booking/retrieve', kind: 'status', status, times: 4 });
    const retrieved = await retrieve(recordLocator, lastName);
    expect(retrieved).toMatchObject({ isPastBooking, hasFailed });
    expect(retrieved.userTrips).toHaveLength(trips);
  });
});

test.each([
  ['first', 'a guest', 'ONEWAY', { first: 'Mary' }],
  ['last', 'a guest', 'FAMILY', { last: 'Lake' }],
  ['first', 'a member', 'DOLLAR', { first: 'Rose' }],
])('a trip whose %s name was corrected stays listed for %s, with the new name', async (...row) => {
  const [, traveller, recordLocator, name] = row;
  const isAnonymousUser = traveller === 'a guest';
  if (!isAnonymousUser) await signInUser(KIM);
  const listNames = async () => {
    const { future } = await fetchBookings({ isAnonymousUser });
    const trips = future.filter(({ booking }) => booking.recordLocator === recordLocator);
    return trips.map(({ booking }) => booking.passengers[0]?.name);
  };
  await renameElsewhere(recordLocator, { last: 'Stone' }); // no other passenger has this last name
  await retrieve(recordLocator);
  const [former] = await listNames();
  await renameElsewhere(recordLocator, name);

  await injectFault({ path: 'v2/booking/retrieve', kind: 'status', status: 404, times: 2 });
  expect((await listNames())[0]).toEqual({ ...former });
  await clearFaultsAndRequests();
  expect((await listNames())[0]).toEqual({ ...former, ...name });
  // Another screen may still use the former last name.
  await retrieveTrips({ reservationNumber: recordLocator, lastName: former?.last });
  await signOutUser();
});
