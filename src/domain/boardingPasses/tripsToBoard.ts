import { isDeparturePast } from '@/model/bookings';
import { addTimespan } from '@/model/dates';
import type { UserTrip } from '@/model/records';

import { POSSIBLE_OFFLINE_DELAY } from '../bookings/bookingTrips';
import { fetchBookings } from '../bookings/fetchBookings';
import { getStoredPasses } from './storedPasses';

/**
 * The trips for which a boarding pass is stored. A trip stays listed for some hours after its last known departure: this function
 * sends no request, so the flight may be later than the phone knows.
 */
export async function findTripsToBoard(): Promise<UserTrip[]> {
  const { past, future } = await fetchBookings({ fromCache: true });
  const trips = [...past, ...future].filter(
    ({ lastDeparture }) => !isDeparturePast(addTimespan(lastDeparture, POSSIBLE_OFFLINE_DELAY)),
  );
  const found = trips.map(async trip =>
    (await getStoredPasses(trip.booking, trip.journey)).length > 0 ? [trip] : [],
  );
  return (await Promise.all(found)).flat();
}
