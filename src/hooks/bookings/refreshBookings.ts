import {
  Cache,
  CacheWriteMode,
  type Load,
  mapBookingGraphResponseToMemory,
  mapCacheBookingToMemory,
  mergeRefreshedBooking,
} from '@/cache';
import { GetBookings } from '@/graphql';
import type { Booking } from '@/model/records';
import { filterOptionals } from '@/model/utilities';
import { fanOut } from '@/services/request';

import { storeIfPossible } from '../common/loads';
import { readGraph } from '../common/requests';

/** By these the airline finds a booking. */
export interface BookingName {
  recordLocator: string;
  firstName?: string;
  lastName?: string;
}

export interface RefreshedBookings {
  bookings: Booking[];
  /** The record locators of those that could not be read and are not stored either. */
  unreadBookings: string[];
  /** Why one of these could not be read. */
  failure?: unknown;
}

export interface HowToRefresh {
  /** Bookings that were stored since then are not asked for again. */
  freshSince?: Date;
  /** False: to look without storing anything. */
  updateCache?: boolean;
}

/**
 * Reads bookings anew, stores them, and resolves to them as they are stored then. So what cannot be read stays as it
 * was, what has come by another way meanwhile is not undone, and who has signed out meanwhile gets nothing.
 */
export async function refreshBookings(
  load: Load,
  names: readonly BookingName[],
  { freshSince, updateCache = true }: HowToRefresh,
): Promise<RefreshedBookings> {
  const fresh = freshSince ? await findStoredSince(freshSince) : [];
  const answers = await fanOut(names, async (name): Promise<Answer | undefined> =>
    fresh.includes(name.recordLocator) ? name : readBooking(name),
  );

  const refreshed: RefreshedBookings = { bookings: [], unreadBookings: [] };
  const storing = load.write(transaction => {
    const settle = ({ recordLocator, booking }: Answer): Booking | undefined => {
      const known = transaction.find('CacheBooking', recordLocator);
      const complete = booking && known ? mergeRefreshedBooking(known, booking) : booking;
      if (complete && !updateCache) return complete;
      if (complete) transaction.create('CacheBooking', complete, CacheWriteMode.LOOSE);
      const stored = transaction.find('CacheBooking', recordLocator);
      return stored && mapCacheBookingToMemory(stored);
    };

    for (const answer of answers.filter(filterOptionals)) {
      const booking = settle(answer);
      if (booking) {
        refreshed.bookings.push(booking);
      } else if (answer.failure) {
        refreshed.unreadBookings.push(answer.recordLocator);
        refreshed.failure = answer.failure;
      }
    }
  });
  await storeIfPossible(storing);
  return refreshed;
}

interface Answer extends BookingName {
  booking?: Booking;
  failure?: unknown;
}

/** Nothing if the airline has no such booking any more. */
async function readBooking(name: BookingName): Promise<Answer | undefined> {
  const { recordLocator, firstName, lastName } = name;
  if (!firstName || !lastName) return name;
  try {
    const answer = await readGraph(GetBookings, { recordLocator, firstName, lastName });
    const booking = answer?.bookingsv2;
    return booking ? { ...name, booking: mapBookingGraphResponseToMemory(booking) } : undefined;
  } catch (failure) {
    return { ...name, failure };
  }
}

async function findStoredSince(time: Date): Promise<(string | undefined)[]> {
  const stored = await Cache.objects('CacheBooking');
  return stored
    .filter(({ lastModified }) => lastModified >= time.getTime())
    .map(({ recordLocator }) => recordLocator);
}
