export {
  fetchBookingInState,
  fetchBookingInStateAsBooking,
  overrideFees,
  retrieveBookingStatusAsync,
  retrieveInStateBooking,
} from './bookingInState';
export { getBookingTrips } from './bookingTrips';
export { fetchFareRules } from './fareRules';
export { fetchBookings } from './loadBookings';
export { fetchBookingsByPassenger } from './memberBookings';
export { openBookingDetails } from './openBookingDetails';
export {
  commitBooking,
  getSavedBooking,
  isSavedBooking,
  readOwnBooking,
  UnsavedChangesLost,
  withOwnBooking,
} from './ownBooking';
export {
  fetchBookingRetrieve,
  fetchBookingRetrieveAsBooking,
  reloadBooking,
} from './retrieveBooking';
export { deleteCachedBooking } from './storedBookings';
export type { TripLists } from './tripLists';
export { useBookings } from './useBookings';
