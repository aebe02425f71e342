import {
  Cache,
  type Load,
  mapCacheBookingToMemory,
  mergeRefreshedBooking,
  pastTime,
} from '@/cache';
import type { Booking } from '@/model/records';
import { fanOut } from '@/services/request';

import { storeIfPossible } from '../common/loads';
import { type BookingName, findSavedBooking, type FoundBooking } from './findSavedBooking';
import { writeBooking } from './storedBookings';

export interface RefreshedBookings {
  bookings: Booking[];
  /** The record locators of those that could not be read and are not stored either. */
  unreadBookings: string[];
  /** Why a booking could not be read, stored or not. */
  failure?: unknown;
}

/**
 * Asks the airline for bookings, stores its answers, and resolves to the bookings as they are stored then. So one that cannot
 * be read stays as it was, and one that a retrieval has stored meanwhile is kept. Whoever has signed out meanwhile gets none.
 * Those that were stored since `freshSince` are not asked for again.
 */
export async function refreshBookings(
  load: Load,
  names: readonly BookingName[],
  freshSince?: Date,
): Promise<RefreshedBookings> {
  const fresh = freshSince ? await listStoredSince(freshSince) : [];
  const answers = await fanOut(names, async (name): Promise<Answer> =>
    fresh.includes(name.recordLocator) ? name : readBooking(name),
  );

  const result: RefreshedBookings = { bookings: [], unreadBookings: [] };
  const storing = load.write(transaction => {
    for (const { recordLocator, found, failure } of answers) {
      const known = transaction.find('CacheBooking', recordLocator);
      const booking = found && complete(found, known && mapCacheBookingToMemory(known));
      // A cancelled booking has no flights, and is forgotten a month after it was stored so. That month begins only once.
      const isStillEmpty = known?.journeys.length === 0 && booking?.journeys.length === 0;
      if (booking && !isStillEmpty) writeBooking(transaction, booking);

      const stored = transaction.find('CacheBooking', recordLocator);
      if (stored) result.bookings.push(mapCacheBookingToMemory(stored));
      if (!failure) continue;
      result.failure = failure;
      if (!stored) result.unreadBookings.push(recordLocator);
    }
  });
  await storeIfPossible(storing);
  return result;
}

/** Some answers tell only a part of the booking. The rest is what the phone knows of it. */
const complete = ({ booking, part }: FoundBooking, known: Booking | undefined): Booking =>
  part && known ? mergeRefreshedBooking(known, booking, part) : booking;

interface Answer extends BookingName {
  /** Nothing when the airline was not asked, or has no booking under these names: an agent may have corrected them. */
  found?: FoundBooking;
  failure?: unknown;
}

async function readBooking(name: BookingName): Promise<Answer> {
  if (!name.firstName || !name.lastName) return name;
  try {
    return { ...name, found: await findSavedBooking(name) };
  } catch (failure) {
    return { ...name, failure };
  }
}

async function listStoredSince(time: Date): Promise<(string | undefined)[]> {
  const stored = await Cache.objects('CacheBooking');
  return stored
    .filter(({ lastModified }) => pastTime(lastModified) >= time.getTime())
    .map(({ recordLocator }) => recordLocator);
}
