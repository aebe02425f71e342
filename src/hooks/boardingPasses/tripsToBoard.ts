import type { UserTrip } from '@/model/records';

import { fetchBookings } from '../bookings/loadBookings';
import { readStoredPasses } from './storedPasses';

/** The trips to come of which the phone holds a pass. Nobody is asked. */
export async function findTripsToBoard(): Promise<UserTrip[]> {
  const { future } = await fetchBookings({ fromCache: true });
  const found = future.map(async trip =>
    (await readStoredPasses(trip.booking, trip.journey)).length > 0 ? [trip] : [],
  );
  return (await Promise.all(found)).flat();
}
