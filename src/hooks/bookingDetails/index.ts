export type { BookingDetails, TripDetails } from './bookingDetails';
export { type BookingMessage, getBookingMessage } from './bookingMessage';
export { loadBookingDetails, recallBookingDetails } from './loadBookingDetails';
export {
  ChangeFlightDisabledModal,
  ChangeSeatsBagDisabledModal,
  getManageOptions,
  ManageBookingMessage,
} from './manageOptions';
export {
  BookingGone,
  getStoredTrips,
  readNewestTrips,
  readUnsavedTrips,
  retrieveTrips,
} from './shownTrips';
