import { Cache } from '@/cache';
import type { Booking, BookingByPassenger } from '@/model/records';
import { networkState } from '@/platform/networkState';
import { mapConcurrently } from '@/services/request';

import { getBookingTrips } from './bookingTrips';
import { type BookingLookup, buildLookup } from './fetchSavedBookingByNames';
import { fetchLateFlightStatuses } from './lateFlights';
import { fetchBookingsByPassenger, pickNextDepartures } from './memberBookings';
import { resumePendingTransfers } from './pendingTransfers';
import { refreshBookings, type RefreshedBookings } from './refreshBookings';
import { findStoredTimeZone, findTimeZone } from './stationTimes';
import { deleteFlownBookings, getStoredBookings } from './storedBookings';
import { splitTrips, type TripLists } from './tripLists';

export interface FetchBookingsOptions {
  isAnonymousUser?: boolean;
  /**
   * Loads only this many of a member's bookings, beginning with the next departure, to show trips quickly. Does not wait for
   * their time zones, nor for the delays of bookings that were not stored before.
   */
  maxBookings?: number;
  /** Lists what is stored, without a request. */
  fromCache?: boolean;
  /** Bookings that were stored after this time are not loaded again. */
  freshSince?: Date;
}

export interface LoadedTrips extends TripLists {
  /** Record locators of bookings that could not be loaded and are not stored either. */
  unavailableBookings: string[];
  /** Why bookings are missing or outdated. */
  failure?: unknown;
}

/** The traveller's trips. Those that cannot be refreshed are listed as they are stored. */
export async function fetchBookings(options: FetchBookingsOptions = {}): Promise<LoadedTrips> {
  const { bookings, unavailableBookings, failure } = await loadBookings(options);
  const trips = await loadTrips(bookings, options);
  // An empty list would mean that there are no trips, but they could not be loaded.
  if (failure && trips.length === 0) throw failure;

  return { ...splitTrips(trips), unavailableBookings, failure };
}

async function loadBookings(options: FetchBookingsOptions): Promise<RefreshedBookings> {
  if (options.fromCache) return { bookings: await getStoredBookings(), unavailableBookings: [] };
  // Resume pending transfers first, because this may save a flight change that the trips have to show.
  await resumePendingTransfers();
  // Delete nothing offline, because the phone's clock may be far ahead until the network corrects it.
  if (await networkState.isOnline()) await deleteFlownBookings();
  const [loaded] = await Promise.all([
    options.isAnonymousUser ? refreshStoredBookings(options) : loadMemberBookings(options),
    getStoredBookings().then(fetchLateFlightStatuses),
  ]);
  // `fetchLateFlightStatuses` got only the bookings that were stored before the load. `loaded` may contain others.
  if (!options.maxBookings) await fetchLateFlightStatuses(loaded.bookings);
  return loaded;
}

async function loadTrips(
  bookings: readonly Booking[],
  { fromCache, maxBookings }: FetchBookingsOptions,
) {
  const findZone = fromCache || maxBookings ? findStoredTimeZone : findTimeZone;
  const trips = await mapConcurrently(bookings, booking => getBookingTrips(booking, findZone));
  return trips.flatMap(({ userTrips }) => userTrips);
}

async function refreshStoredBookings(options: FetchBookingsOptions): Promise<RefreshedBookings> {
  const load = Cache.beginLoad();
  return refreshBookings(load, (await getStoredBookings()).map(buildLookup), options.freshSince);
}

async function loadMemberBookings(options: FetchBookingsOptions): Promise<RefreshedBookings> {
  const load = Cache.beginLoad();
  let listed: BookingByPassenger[];
  try {
    listed = await fetchBookingsByPassenger();
  } catch (failure) {
    return { bookings: await getStoredBookings(), unavailableBookings: [], failure };
  }
  if (options.maxBookings) {
    const next = pickNextDepartures(listed, options.maxBookings);
    next.forEach(loadTimeZones);
    return refreshBookings(load, next.flatMap(buildListedLookup), options.freshSince);
  }
  // Members also see bookings that they have retrieved but do not fly in.
  const lookups = [
    ...listed.flatMap(buildListedLookup),
    ...(await getStoredBookings()).map(buildLookup),
  ];
  return refreshBookings(load, lookups.filter(isFirst), options.freshSince);
}

/** Starts loading the time zones of the trips while the bookings themselves are still loading. */
function loadTimeZones({ segments }: BookingByPassenger) {
  for (const { origin = '', destination = '' } of segments.map(({ designator }) => designator)) {
    void findTimeZone(origin);
    void findTimeZone(destination);
  }
}

const buildListedLookup = ({
  recordLocator,
  firstName,
  lastName,
}: BookingByPassenger): BookingLookup[] =>
  recordLocator ? [{ recordLocator, firstName, lastName }] : [];

const isFirst = (
  { recordLocator }: BookingLookup,
  index: number,
  lookups: readonly BookingLookup[],
) => lookups.findIndex(other => other.recordLocator === recordLocator) === index;
