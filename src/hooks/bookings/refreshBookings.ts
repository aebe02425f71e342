import {
  Cache,
  CacheWriteMode,
  type Load,
  mapCacheBookingToMemory,
  mergeRefreshedBooking,
  pastTime,
} from '@/cache';
import type { Booking } from '@/model/records';
import { fanOut } from '@/services/request';

import { storeIfPossible } from '../common/loads';
import { type BookingName, findSavedBooking, type FoundBooking } from './findSavedBooking';

export interface RefreshedBookings {
  bookings: Booking[];
  /** The record locators of those that could not be read and are not stored either. */
  unreadBookings: string[];
  /** Why a booking could not be read, stored or not. */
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
  const answers = await fanOut(names, async (name): Promise<Answer> =>
    fresh.includes(name.recordLocator) ? name : readBooking(name),
  );

  const result: RefreshedBookings = { bookings: [], unreadBookings: [] };
  const storing = load.write(transaction => {
    const settle = ({ recordLocator, found }: Answer): Booking | undefined => {
      const known = transaction.find('CacheBooking', recordLocator);
      const complete =
        found?.part && known
          ? mergeRefreshedBooking(mapCacheBookingToMemory(known), found.booking, found.part)
          : found?.booking;
      if (complete && !updateCache) return complete;
      // Written only once without flights: from then on its time is counted before it is forgotten.
      const isStillEmpty = known?.journeys.length === 0 && complete?.journeys.length === 0;
      if (complete && !isStillEmpty) {
        transaction.create('CacheBooking', complete, CacheWriteMode.LOOSE);
      }
      const stored = transaction.find('CacheBooking', recordLocator);
      return stored && mapCacheBookingToMemory(stored);
    };

    for (const answer of answers) {
      const booking = settle(answer);
      if (booking) result.bookings.push(booking);
      if (!answer.failure) continue;
      result.failure = answer.failure;
      if (!booking) result.unreadBookings.push(answer.recordLocator);
    }
  });
  await storeIfPossible(storing);
  return result;
}

interface Answer extends BookingName {
  found?: FoundBooking;
  failure?: unknown;
}

/**
 * One that was cancelled is still found, without flights. If none is found, the last name may have been corrected: the stored
 * one stays, and whoever opens it learns why.
 */
async function readBooking(name: BookingName): Promise<Answer> {
  if (!name.firstName || !name.lastName) return name;
  try {
    return { ...name, found: await findSavedBooking(name) };
  } catch (failure) {
    return { ...name, failure };
  }
}

async function findStoredSince(time: Date): Promise<(string | undefined)[]> {
  const stored = await Cache.objects('CacheBooking');
  return stored
    .filter(({ lastModified }) => pastTime(lastModified) >= time.getTime())
    .map(({ recordLocator }) => recordLocator);
}
