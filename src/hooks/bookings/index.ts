export { UnsavedChangesLost } from './bookingErrors';
export {
  fetchBookingInState,
  fetchBookingInStateAsBooking,
  overrideFees,
  retrieveBookingStatusAsync,
  retrieveInStateBooking,
} from './bookingInState';
export { getBookingTrips } from './bookingTrips';
export { commitBooking } from './commitBooking';
export { fetchFareRules } from './fareRules';
export { fetchBookings } from './loadBookings';
export { fetchBookingsByPassenger } from './memberBookings';
export { moveAllMoneyOn } from './moneyOnItsWay';
export { openBookingDetails } from './openBookingDetails';
export { readOwnBooking, withOwnBooking } from './ownBooking';
export {
  fetchBookingRetrieve,
  fetchBookingRetrieveAsBooking,
  reloadBooking,
} from './retrieveBooking';
export { getSavedBooking, isSavedBooking } from './savedBooking';
export { deleteCachedBooking } from './storedBookings';
export type { TripLists } from './tripLists';
export { useBookings } from './useBookings';
