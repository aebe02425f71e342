import {
  Cache,
  CacheWriteMode,
  getBoardingPassesOfSegments,
  type Load,
  type LoadTransaction,
  mapCacheBoardingPassesToMemory,
  mapCacheBookingToMemory,
} from '@/cache';
import { addTimespan } from '@/model/dates';
import type { Booking } from '@/model/records';
import { clock } from '@/platform/clock';

import { storeIfPossible } from '../common/loads';
import { findStoredTimeZone, getInstant } from './stationTimes';

export async function getStoredBookings(): Promise<Booking[]> {
  return (await Cache.objects('CacheBooking')).map(mapCacheBookingToMemory);
}

export async function findStoredBooking(
  recordLocator: string | undefined,
): Promise<Booking | undefined> {
  const stored = await Cache.find('CacheBooking', recordLocator);
  return stored && mapCacheBookingToMemory(stored);
}

export interface LoadedBooking {
  booking: Booking;
  /** With this it is stored. */
  load: Load;
}

/** Tells whether the phone keeps it. */
export const storeBooking = ({ load, booking }: LoadedBooking): Promise<boolean> =>
  storeIfPossible(load.write(transaction => writeBooking(transaction, booking)));

/**
 * Also drops the boarding passes with which nobody can board any more: whoever checks in again gets another one. So give it the
 * booking as it is saved: a flight that the traveller has only chosen must cost nobody their pass.
 */
export function writeBooking(transaction: LoadTransaction, booking: Booking): void {
  const { locators, ...others } = booking;
  // In state it may come without the numbers that partners ask for: then the phone keeps those that it knows.
  const record = locators?.recordLocators.length ? booking : others;
  transaction.create('CacheBooking', record, CacheWriteMode.LOOSE);
  const { recordLocator = '' } = booking;
  // A newer answer may have overtaken this one.
  const stored = transaction.find('CacheBooking', recordLocator);
  const object = transaction.find('CacheBoardingPasses', recordLocator);
  if (!stored || !object) return;
  const passes = mapCacheBoardingPassesToMemory(object);
  const segments = mapCacheBookingToMemory(stored).journeys.flatMap(journey => journey.segments);
  const { boardingPasses } = getBoardingPassesOfSegments(passes, segments);
  // A write that changes nothing would keep out passes that are on their way.
  if (JSON.stringify(boardingPasses) === JSON.stringify(passes.boardingPasses)) return;
  transaction.amend('CacheBoardingPasses', object, { boardingPasses });
}

/**
 * Call it as soon as a booking is saved: the network may be lost before anybody reads it again. Whoever has signed out or
 * removed the trip meanwhile does not find it on the phone again.
 */
export async function updateStoredBooking(loaded: LoadedBooking): Promise<void> {
  if (await findStoredBooking(loaded.booking.recordLocator)) await storeBooking(loaded);
}

/** With its boarding passes. */
export async function deleteCachedBooking(recordLocator: string): Promise<void> {
  await Cache.write(transaction => {
    transaction.delete(transaction.find('CacheBooking', recordLocator));
    transaction.delete(transaction.find('CacheBoardingPasses', recordLocator));
  });
}

/** Not sooner: after a storm the airline may have moved a flight by days. */
const KEPT_AFTER_LAST_FLIGHT = { months: 1 };

/** Nobody looks for a booking that was flown long ago, and it holds the data of passports. */
export async function deleteFlownBookings(): Promise<void> {
  const now = clock.now();
  for (const booking of await Cache.objects('CacheBooking')) {
    // One that has lost all its flights was last written when that was found out.
    const end =
      (await getLastArrival(booking)) ?? new Date(Math.min(booking.lastModified, now.getTime()));
    const isTooOld = addTimespan(end, KEPT_AFTER_LAST_FLIGHT) < now;
    if (isTooOld) await storeIfPossible(deleteCachedBooking(booking.recordLocator ?? ''));
  }
}

async function getLastArrival({ journeys }: Booking): Promise<Date | undefined> {
  const segments = journeys.flatMap(journey => journey.segments);
  const arrivals = await Promise.all(
    segments.map(async ({ designator: { destination = '', arrival } = {} }) =>
      arrival ? [getInstant(arrival, await findStoredTimeZone(destination))] : [],
    ),
  );
  return arrivals.flat().sort((one, other) => other.getTime() - one.getTime())[0];
}
