export type { BookingDetails, TripDetails } from './bookingDetails';
export { type BookingMessage, getBookingMessage } from './bookingMessage';
export { getStoredBookingDetails, loadBookingDetails } from './loadBookingDetails';
export {
  ChangeFlightDisabledModal,
  ChangeSeatsBagDisabledModal,
  getManageOptions,
  ManageBookingMessage,
} from './manageOptions';
export {
  BookingGone,
  fetchLatestTrips,
  fetchTripsInState,
  getStoredTrips,
  retrieveTrips,
} from './shownTrips';
