import { populatePassengers, populatePassengersForSelection } from './checkInPassengers';
import { proceedToCheckIn, startCheckIn } from './checkInPreparation';
import {
  checkinPassengersForJourneyAsync,
  isPassengerCheckedIn,
  retrieveJourneyCheckinRequirementsStatelessAsync,
  retrievePassengersLiftStatusForJourneyAsync,
} from './journeyCheckIn';
import { reloadBooking } from './reloadBooking';
import { getBookingWithSeats } from './seating';
import { checkForSelecteePassengersAsync } from './selectees';

/**
 * A check-in begins with `proceedToCheckIn` and `startCheckIn`, and asks for `getBookingWithSeats` before its first
 * change. `checkIn.test.ts` goes the whole way to the boarding pass.
 */
const checkIn = {
  proceedToCheckIn,
  startCheckIn,
  reloadBooking,
  getBookingWithSeats,
  populatePassengersForSelection,
  populatePassengers,
  isPassengerCheckedIn,
};
export const useCheckIn = () => checkIn;

const journeyCheckIn = {
  retrieveJourneyCheckinRequirementsStatelessAsync,
  retrievePassengersLiftStatusForJourneyAsync,
  checkinPassengersForJourneyAsync,
  checkForSelecteePassengersAsync,
};
export const useBookingCheckInJourney = () => journeyCheckIn;
