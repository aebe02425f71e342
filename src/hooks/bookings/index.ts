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
export { moveAllMoneyOn } from './moneyOnItsWay';
export { openBookingDetails } from './openBookingDetails';
export { commitBooking, readOwnBooking, UnsavedChangesLost, withOwnBooking } from './ownBooking';
export { getSavedBooking, isSavedBooking } from './savedBooking';
export {
  fetchBookingRetrieve,
  fetchBookingRetrieveAsBooking,
  reloadBooking,
} from './retrieveBooking';
export { deleteCachedBooking } from './storedBookings';
export type { TripLists } from './tripLists';
export { useBookings } from './useBookings';
