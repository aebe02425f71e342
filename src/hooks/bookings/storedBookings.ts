import { useMemo } from 'react';

import { Cache, mapCacheBookingToMemory, useCacheQuery } from '@/cache';
import type { Booking, UserTrip } from '@/model/records';

export async function getStoredBookings(): Promise<Booking[]> {
  return (await Cache.objects('CacheBooking')).map(mapCacheBookingToMemory);
}

export function useStoredBookings(): Booking[] {
  const stored = useCacheQuery('CacheBooking');
  return useMemo(() => stored.map(mapCacheBookingToMemory), [stored]);
}

/** The trip with its booking as it is stored now; nothing if it is no longer there. */
export function getCachedTrip(
  bookings: readonly Booking[],
  trip: UserTrip | undefined,
): UserTrip | undefined {
  const booking = bookings.find(
    ({ recordLocator }) => recordLocator === trip?.booking.recordLocator,
  );
  const journey = booking?.journeys.find(({ journeyKey }) => journeyKey === trip?.journeyKey);
  return trip && booking && journey ? { ...trip, booking, journey } : undefined;
}

export async function deleteCachedBooking(recordLocator: string): Promise<void> {
  await Cache.write(transaction =>
    transaction.delete(transaction.find('CacheBooking', recordLocator)),
  );
}
