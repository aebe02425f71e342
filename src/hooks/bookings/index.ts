export {
  fetchBookingInState,
  fetchBookingInStateAsBooking,
  overrideFees,
  retrieveBookingStatusAsync,
  retrieveInStateBooking,
} from './bookingInState';
export { getBookingTrips } from './bookingTrips';
export { fetchCategory50FareRules } from './fareRules';
export { fetchBookings } from './loadBookings';
export { fetchBookingsByPassenger } from './memberBookings';
export { openBookingDetails } from './openBookingDetails';
export { commitBooking, readOwnBooking, UnsavedChangesLost, withOwnBooking } from './ownBooking';
export {
  fetchBookingRetrieve,
  fetchBookingRetrieveAsBooking,
  reloadBooking,
  type RetrievedTrips,
} from './retrieveBooking';
export { deleteCachedBooking } from './storedBookings';
export type { TripLists } from './tripLists';
export { useBookings } from './useBookings';
