import { addTimespan } from '@/model/dates';
import { isDeparturePast } from '@/model/questions';
import type { UserTrip } from '@/model/records';

import { UNHEARD_DELAY } from '../bookings/bookingTrips';
import { fetchBookings } from '../bookings/loadBookings';
import { readStoredPasses } from './storedPasses';

/** The trips to come of which the phone holds a pass. Nobody is asked, so a flight may be later than it has heard. */
export async function findTripsToBoard(): Promise<UserTrip[]> {
  const { past, future } = await fetchBookings({ fromCache: true });
  const trips = [...past, ...future].filter(
    ({ lastDeparture }) => !isDeparturePast(addTimespan(lastDeparture, UNHEARD_DELAY)),
  );
  const found = trips.map(async trip =>
    (await readStoredPasses(trip.booking, trip.journey)).length > 0 ? [trip] : [],
  );
  return (await Promise.all(found)).flat();
}
