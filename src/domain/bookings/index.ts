export { UnsavedChangesLost } from './bookingErrors';
export { retrieveInStateBooking } from './bookingInState';
export { getBookingTrips } from './bookingTrips';
export { commitBooking } from './commitBooking';
export { fetchFareRules } from './fareRules';
export { fetchBookings } from './fetchBookings';
export { openBookingDetails } from './openBookingDetails';
export {
  hasUnreportedTransfer,
  markLostTransferReported,
  resumePendingTransfers,
} from './pendingTransfers';
export {
  fetchBookingRetrieve,
  fetchBookingRetrieveAsBooking,
  reloadBooking,
} from './retrieveBooking';
export {
  getSavedBooking,
  getSettledBooking,
  isSavedExceptBilling,
  markInStateBookingOutdated,
} from './savedBooking';
export { deleteCachedBooking } from './storedBookings';
export type { TripLists } from './tripLists';
export { discardChanges } from './unsavedChanges';
export { useBookings } from './useBookings';
export { useHasLostTransfer } from './useHasLostTransfer';
export { withExpectedBooking } from './withExpectedBooking';
