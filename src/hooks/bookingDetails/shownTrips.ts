import type { BookingDetailsParams } from '@/model/questions';
import type { UserTrip } from '@/model/records';
import { noop } from '@/model/utilities';
import { flightChangeLeft, reduxStore, tripsChanged } from '@/state';

import { getBookingTrips } from '../bookings/bookingTrips';
import { fetchBookings } from '../bookings/loadBookings';
import { readOwnBooking } from '../bookings/ownBooking';
import { fetchBookingRetrieveAsBooking } from '../bookings/retrieveBooking';
import { hasUnsavedFlights } from '../bookings/savedBooking';
import { hasChangesInState } from '../bookings/unsavedChanges';

type BookingName = Pick<BookingDetailsParams, 'reservationNumber' | 'lastName'>;

/** All flights of the booking were cancelled. */
export class BookingGone extends Error {
  override name = 'BookingGone';
}

/**
 * The trips of a booking with what the traveller has added and not paid yet. If that is gone, because another booking has
 * been in state since, `onGone` hears of it, and the trips are as they were last saved.
 */
export async function readUnsavedTrips(name: BookingName, onGone = noop): Promise<UserTrip[]> {
  const readInState = () => readOwnBooking(name.reservationNumber ?? '');
  // What the phone has stored lacks what is to be paid: one lost answer must not hide it.
  const inState = await readInState().catch(readInState);
  // A change of flights that was called off may be done late.
  const isShown = inState && !hasUnsavedFlights(inState);
  const userTrips = isShown ? (await getBookingTrips(inState)).userTrips : [];
  if (userTrips.length > 0) return userTrips;
  // The retrieval tells why there is none.
  const saved = await retrieveTrips(name);
  onGone();
  return saved;
}

/** The trips as they were last saved. What was added since is gone, also from the screens that gather it. */
export async function retrieveTrips({
  reservationNumber = '',
  lastName,
}: BookingName): Promise<UserTrip[]> {
  // The airline may have corrected the first name.
  const saved = await fetchBookingRetrieveAsBooking(reservationNumber, lastName);
  reduxStore.dispatch(flightChangeLeft());
  const { userTrips, isPastBooking } = await getBookingTrips(saved);
  if (userTrips.length > 0) return userTrips;
  if (isPastBooking) throw new Error('The booking is past');
  reduxStore.dispatch(tripsChanged());
  throw new BookingGone();
}

/** The trips as others may have saved them by now, unless the traveller has added something that is still there. */
export const readNewestTrips = async (name: BookingName): Promise<UserTrip[]> =>
  (await hasChangesInState()) ? readUnsavedTrips(name) : retrieveTrips(name);

/** The trips to come, from the phone alone. */
export async function getStoredTrips({ reservationNumber }: BookingName): Promise<UserTrip[]> {
  const { future } = await fetchBookings({ fromCache: true });
  return future.filter(({ booking }) => booking.recordLocator === reservationNumber);
}
