import type { BookingDetailsParams } from '@/model/bookings';
import type { UserTrip } from '@/model/records';
import { noop } from '@/model/utilities';
import { flightChangeLeft, reduxStore, tripsChanged } from '@/state';

import { getBookingTrips } from '../bookings/bookingTrips';
import { fetchBookings } from '../bookings/fetchBookings';
import { findBookingIfInState } from '../bookings/withExpectedBooking';
import { fetchBookingRetrieveAsBooking } from '../bookings/retrieveBooking';
import { hasUnsavedFlights } from '../bookings/savedBooking';
import { hasChangesInState } from '../bookings/unsavedChanges';

type BookingReference = Pick<BookingDetailsParams, 'reservationNumber' | 'lastName'>;

/** All flights of the booking were cancelled. */
export class BookingGone extends Error {
  override name = 'BookingGone';
}

/**
 * The trips of a booking with what the traveller has added and not paid yet. If that is gone, because another booking has
 * been in state since, `onChangesLost` hears of it, and the trips are as they were last saved.
 */
export async function fetchTripsInState(
  reference: BookingReference,
  onChangesLost = noop,
): Promise<UserTrip[]> {
  const fetchInState = () => findBookingIfInState(reference.reservationNumber ?? '');
  // What the phone has stored lacks what is to be paid: one lost answer must not hide it.
  const inState = await fetchInState().catch(fetchInState);
  // A change of flights that was called off may be done late.
  const isShown = inState && !hasUnsavedFlights(inState);
  const userTrips = isShown ? (await getBookingTrips(inState)).userTrips : [];
  if (userTrips.length > 0) return userTrips;
  // The retrieval tells why there is none.
  const saved = await retrieveTrips(reference);
  onChangesLost();
  return saved;
}

/** The trips as they were last saved. What was added since is gone, also from the screens that gather it. */
export async function retrieveTrips({
  reservationNumber = '',
  lastName,
}: BookingReference): Promise<UserTrip[]> {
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
export const fetchLatestTrips = async (reference: BookingReference): Promise<UserTrip[]> =>
  (await hasChangesInState()) ? fetchTripsInState(reference) : retrieveTrips(reference);

/** The trips to come, from the phone alone. */
export async function getStoredTrips({ reservationNumber }: BookingReference): Promise<UserTrip[]> {
  const { future } = await fetchBookings({ fromCache: true });
  return future.filter(({ booking }) => booking.recordLocator === reservationNumber);
}
