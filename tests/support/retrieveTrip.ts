import { fetchBookingRetrieve } from '../../src/domain/bookings/retrieveBooking';
import type { UserTrip } from '../../src/model/records';

/** Retrieves a story's booking and stores it on the phone. Resolves to its next trip. */
export async function retrieveTrip(recordLocator: string): Promise<UserTrip> {
  const { userTrips } = await fetchBookingRetrieve(recordLocator, 'Reed');
  const [trip] = userTrips;
  if (!trip) throw new Error(`No trip is ahead in ${recordLocator}`);
  return trip;
}
