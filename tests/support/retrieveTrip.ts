import { fetchBookingRetrieve } from '../../src/domain/bookings/retrieveBooking';
import type { UserTrip } from '../../src/model/records';

/** Puts a story's booking in state and on the phone. Answers with its next trip. */
export async function retrieveTrip(recordLocator: string): Promise<UserTrip> {
  const { userTrips } = await fetchBookingRetrieve(recordLocator, 'Reed');
  const [trip] = userTrips;
  if (!trip) throw new Error(`No trip is ahead in ${recordLocator}`);
  return trip;
}
