import { useState, useSyncExternalStore } from 'react';

import {
  commitBooking,
  fetchBookingInState,
  fetchBookingInStateAsBooking,
  overrideFees,
  retrieveBookingStatusAsync,
  retrieveInStateBooking,
} from './bookingInState';
import { getBookingTrips } from './bookingTrips';
import { fetchBookingsByPassenger } from './memberBookings';
import { fetchBookingRetrieve, fetchBookingRetrieveAsBooking } from './retrieveBooking';
import { deleteCachedBooking, useStoredBookings } from './storedBookings';
import { createTripBoard } from './tripBoard';

const operations = {
  commitBooking,
  deleteCachedBooking,
  fetchBookingInState,
  fetchBookingInStateAsBooking,
  fetchBookingRetrieve,
  fetchBookingRetrieveAsBooking,
  fetchBookingsByPassenger,
  getBookingTrips,
  overrideFees,
  retrieveBookingStatusAsync,
  retrieveInStateBooking,
};

/** The stored bookings, and the trips that this component has loaded. */
export function useBookings() {
  const bookings = useStoredBookings();
  const [{ subscribe, getTrips, fetchBookings, addTrips }] = useState(createTripBoard);
  const trips = useSyncExternalStore(subscribe, getTrips);
  const hasPastTrips = trips.past.length > 0;
  return {
    ...operations,
    bookings,
    hasCachedBookings: bookings.length > 0,
    trips,
    hasPastTrips,
    hasTrips: hasPastTrips || trips.future.length > 0,
    fetchBookings,
    addTrips,
  };
}
