export type { BookingDetails, TripDetails } from './bookingDetails';
export { type BookingMessage, getBookingMessage } from './bookingMessage';
export { loadBookingDetails, getStoredBookingDetails } from './loadBookingDetails';
export {
  ChangeFlightDisabledModal,
  ChangeSeatsBagDisabledModal,
  getManageOptions,
  ManageBookingMessage,
} from './manageOptions';
export {
  BookingGone,
  getStoredTrips,
  fetchLatestTrips,
  fetchTripsInState,
  retrieveTrips,
} from './shownTrips';
