export * from './bookingInState';
export { type BookingTrips, getBookingTrips } from './bookingTrips';
export { fetchBookings, type LoadedTrips, type WantedTrips } from './loadBookings';
export { fetchBookingsByPassenger } from './memberBookings';
export { UnsavedChangesLost, withOwnBooking } from './ownBooking';
export * from './retrieveBooking';
export * from './storedBookings';
export type { TripLists } from './tripLists';
export { useBookings } from './useBookings';
