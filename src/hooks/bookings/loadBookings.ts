import { Cache } from '@/cache';
import type { Booking, BookingByPassenger } from '@/model/records';
import { networkState } from '@/platform/networkState';
import { fanOut } from '@/services/request';

import { getBookingTrips } from './bookingTrips';
import { type BookingName, nameStored } from './findSavedBooking';
import { askAboutLateFlights } from './lateFlights';
import { fetchBookingsByPassenger, pickNextDepartures } from './memberBookings';
import { moveAllMoneyOn } from './moneyOnItsWay';
import { refreshBookings, type RefreshedBookings } from './refreshBookings';
import { findStoredTimeZone, findTimeZone } from './stationTimes';
import { forgetFlownBookings, getStoredBookings } from './storedBookings';
import { listTrips, type TripLists } from './tripLists';

export interface WantedTrips {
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
  unreadBookings: string[];
  /** Why bookings are missing, or listed as they were stored earlier. */
  failure?: unknown;
}

/** The traveller's trips. What cannot be refreshed is listed as it is stored. */
export async function fetchBookings(wanted: WantedTrips = {}): Promise<LoadedTrips> {
  const { bookings, unreadBookings, failure } = await loadBookings(wanted);
  const trips = await getTripsOf(bookings, wanted);
  // "There are no trips" would be a lie when they could not be read.
  if (failure && trips.length === 0) throw failure;

  return { ...listTrips(trips), unreadBookings, failure };
}

async function loadBookings(wanted: WantedTrips): Promise<RefreshedBookings> {
  if (wanted.fromCache) return { bookings: await getStoredBookings(), unreadBookings: [] };
  // First, or the trips would show the flights as they were before a change that is only saved now.
  await moveAllMoneyOn();
  // Not without a network: the phone's clock may run far ahead until one corrects it.
  if (await networkState.isOnline()) await forgetFlownBookings();
  const [loaded] = await Promise.all([
    wanted.isAnonymousUser ? refreshStoredBookings(wanted) : loadMemberBookings(wanted),
    getStoredBookings().then(askAboutLateFlights),
  ]);
  // Some may not have been on the phone before.
  if (!wanted.maxBookings) await askAboutLateFlights(loaded.bookings);
  return loaded;
}

async function getTripsOf(bookings: readonly Booking[], { fromCache, maxBookings }: WantedTrips) {
  const findZone = fromCache || maxBookings ? findStoredTimeZone : findTimeZone;
  const trips = await fanOut(bookings, booking => getBookingTrips(booking, findZone));
  return trips.flatMap(({ userTrips }) => userTrips);
}

async function refreshStoredBookings(wanted: WantedTrips): Promise<RefreshedBookings> {
  const load = Cache.beginLoad();
  return refreshBookings(load, (await getStoredBookings()).map(nameStored), wanted.freshSince);
}

async function loadMemberBookings(wanted: WantedTrips): Promise<RefreshedBookings> {
  const load = Cache.beginLoad();
  let listed: BookingByPassenger[];
  try {
    listed = await fetchBookingsByPassenger();
  } catch (failure) {
    return { bookings: await getStoredBookings(), unreadBookings: [], failure };
  }
  if (wanted.maxBookings) {
    const next = pickNextDepartures(listed, wanted.maxBookings);
    next.forEach(loadTimeZones);
    return refreshBookings(load, next.flatMap(nameListed), wanted.freshSince);
  }
  // Members also see the bookings of others that they have retrieved.
  const names = [...listed.flatMap(nameListed), ...(await getStoredBookings()).map(nameStored)];
  return refreshBookings(load, names.filter(isFirst), wanted.freshSince);
}

/** The trips will need them. Asked for now, they come while the bookings are still being read. */
function loadTimeZones({ segments }: BookingByPassenger) {
  for (const { origin = '', destination = '' } of segments.map(({ designator }) => designator)) {
    void findTimeZone(origin);
    void findTimeZone(destination);
  }
}

const nameListed = ({ recordLocator, firstName, lastName }: BookingByPassenger): BookingName[] =>
  recordLocator ? [{ recordLocator, firstName, lastName }] : [];

const isFirst = ({ recordLocator }: BookingName, index: number, names: readonly BookingName[]) =>
  names.findIndex(other => other.recordLocator === recordLocator) === index;
