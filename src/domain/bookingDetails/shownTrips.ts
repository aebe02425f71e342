import type { BookingDetailsParams } from '@/model/bookings';
import type { UserTrip } from '@/model/records';
import { noop } from '@/model/utilities';
import { flightChangeLeft, reduxStore, tripsChanged } from '@/state';

import { getBookingTrips } from '../bookings/bookingTrips';
import { fetchBookings } from '../bookings/fetchBookings';
import { fetchBookingRetrieveAsBooking } from '../bookings/retrieveBooking';
import { hasUnsavedFlights } from '../bookings/savedBooking';
import { hasChangesInState } from '../bookings/unsavedChanges';
import { findBookingIfInState } from '../bookings/withExpectedBooking';

type BookingReference = Pick<BookingDetailsParams, 'reservationNumber' | 'lastName'>;

/** The booking has no trips, usually because all of its flights were cancelled. */
export class BookingGone extends Error {
  override name = 'BookingGone';
}

/**
 * The trips of the session's booking, with its unsaved changes. If the changes are lost, for example because the session now has
 * another booking, calls `onChangesLost` and resolves to the saved trips.
 */
export async function fetchTripsInState(
  reference: BookingReference,
  onChangesLost = noop,
): Promise<UserTrip[]> {
  const fetchInState = () => findBookingIfInState(reference.reservationNumber ?? '');
  // Try twice. The caller would otherwise show the stored trips, which lack the unpaid extras.
  const inState = await fetchInState().catch(fetchInState);
  // An abandoned flight change may take effect late. Do not show it.
  const isShown = inState && !hasUnsavedFlights(inState);
  const userTrips = isShown ? (await getBookingTrips(inState)).userTrips : [];
  if (userTrips.length > 0) return userTrips;
  // If the booking has no trip, `retrieveTrips` throws an error that says why.
  const saved = await retrieveTrips(reference);
  onChangesLost();
  return saved;
}

/** Retrieves the saved trips. Unsaved changes are lost, and so are the choices of a flight change. */
export async function retrieveTrips({
  reservationNumber = '',
  lastName,
}: BookingReference): Promise<UserTrip[]> {
  // Do not search by first name. The airline may have corrected it.
  const saved = await fetchBookingRetrieveAsBooking(reservationNumber, lastName);
  reduxStore.dispatch(flightChangeLeft());
  const { userTrips, isPastBooking } = await getBookingTrips(saved);
  if (userTrips.length > 0) return userTrips;
  if (isPastBooking) throw new Error('The booking is past');
  reduxStore.dispatch(tripsChanged());
  throw new BookingGone();
}

/**
 * The saved trips, with changes from other devices. If the session has unsaved changes, resolves to the trips of the session's
 * booking instead.
 */
export const fetchLatestTrips = async (reference: BookingReference): Promise<UserTrip[]> =>
  (await hasChangesInState()) ? fetchTripsInState(reference) : retrieveTrips(reference);

/** The booking's future trips, as stored on the phone. */
export async function getStoredTrips({ reservationNumber }: BookingReference): Promise<UserTrip[]> {
  const { future } = await fetchBookings({ fromCache: true });
  return future.filter(({ booking }) => booking.recordLocator === reservationNumber);
}
