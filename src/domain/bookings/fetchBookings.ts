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
   * For a quick first look: only so many of a member's bookings, those that depart next. Nothing is asked for about their
   * time zones and delays.
   */
  maxBookings?: number;
  /** Only what is stored, without a request. */
  fromCache?: boolean;
  /** Bookings that were stored since then are not asked for again. */
  freshSince?: Date;
}

export interface LoadedTrips extends TripLists {
  /** The record locators of bookings of which nothing can be shown: they could not be read, and none is stored. */
  unavailableBookings: string[];
  /** Why bookings are missing, or listed as they were stored earlier. */
  failure?: unknown;
}

/** The traveller's trips. What cannot be refreshed is listed as it is stored. */
export async function fetchBookings(options: FetchBookingsOptions = {}): Promise<LoadedTrips> {
  const { bookings, unavailableBookings, failure } = await loadBookings(options);
  const trips = await loadTrips(bookings, options);
  // "There are no trips" would be a lie when they could not be read.
  if (failure && trips.length === 0) throw failure;

  return { ...splitTrips(trips), unavailableBookings, failure };
}

async function loadBookings(options: FetchBookingsOptions): Promise<RefreshedBookings> {
  if (options.fromCache) return { bookings: await getStoredBookings(), unavailableBookings: [] };
  // First, or the trips would show the flights as they were before a change that is only saved now.
  await resumePendingTransfers();
  // Not without a network: the phone's clock may run far ahead until one corrects it.
  if (await networkState.isOnline()) await deleteFlownBookings();
  const [loaded] = await Promise.all([
    options.isAnonymousUser ? refreshStoredBookings(options) : loadMemberBookings(options),
    getStoredBookings().then(fetchLateFlightStatuses),
  ]);
  // Some may not have been on the phone before.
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
  // Members also see the bookings of others that they have retrieved.
  const lookups = [
    ...listed.flatMap(buildListedLookup),
    ...(await getStoredBookings()).map(buildLookup),
  ];
  return refreshBookings(load, lookups.filter(isFirst), options.freshSince);
}

/** The trips will need them. Asked for now, they come while the bookings are still being read. */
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
