import { useMemo, useState, useSyncExternalStore } from 'react';

import { mapCacheBookingToMemory, useCacheQuery } from '@/cache';

import { createTripStore } from './tripStore';

/** The stored bookings, and the trips that this component has loaded. */
export function useBookings() {
  const stored = useCacheQuery('CacheBooking');
  const bookings = useMemo(() => stored.map(mapCacheBookingToMemory), [stored]);
  const [{ subscribe, getTrips, fetchBookings, addTrips }] = useState(createTripStore);
  const trips = useSyncExternalStore(subscribe, getTrips);
  const hasPastTrips = trips.past.length > 0;
  return {
    bookings,
    hasCachedBookings: bookings.length > 0,
    trips,
    hasPastTrips,
    hasTrips: hasPastTrips || trips.future.length > 0,
    fetchBookings,
    addTrips,
  };
}
