export { type CheckInErrorStatus, getCheckInErrorStatus, isSpecialPaxError } from './checkInErrors';
export {
  type CheckInPassenger,
  type CheckInPassengers,
  type CheckInSelectionPassenger,
  populatePassengers,
  populatePassengersForSelection,
} from './checkInPassengers';
export { type CheckInBeginning, proceedToCheckIn, startCheckIn } from './checkInPreparation';
export {
  checkinPassengersForJourneyAsync,
  getFlightNumber,
  isPassengerCheckedIn,
  retrieveJourneyCheckinRequirementsStatelessAsync,
  retrievePassengersLiftStatusForJourneyAsync,
} from './journeyCheckIn';
export { openCheckIn } from './openCheckIn';
export { reloadBooking } from './reloadBooking';
export { getBookingWithSeats } from './seating';
export { checkForSelecteePassengersAsync } from './selectees';
