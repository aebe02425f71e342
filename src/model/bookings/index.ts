export { getBalanceDue, isBalanceDue } from './balanceDue';
export { type BookingDetailsParams, buildBookingDetailsParams } from './bookingDetailsParams';
export type { BookingSnapshot } from './bookingSnapshot';
export {
  getBrevanBusinessRulesJourneyByJourneyKeyAsync,
  getChangeFlightDates,
  isAnyJourneyDisrupted,
  isStaffTravelBooking,
  isTravelAgencyBooking,
} from './businessRules';
export {
  areAllPassengersCheckedIn,
  findCheckedInPassengers,
  formatSequenceNumber,
  isAnyPassengerCheckedIn,
  isLiftStatusCheckedIn,
  isRestrictedBasedOnFlightStatus,
  isTravelingFromUS,
  isTravelingToCA,
} from './checkInStatus';
export {
  type ConfirmationNumber,
  getConfirmationNumber,
  getConfirmationNumberForConnectedJourneys,
} from './confirmationNumbers';
export {
  getFareCategoryByCode,
  getFareType,
  getIsCrewdeadHeading,
  hasDowngradedSegments,
  hasMixedFares,
  isBrevanReserveCertificateBooking,
  isDowngradedSegment,
  isUpgradedSegment,
  journeyHasUpgradedSegments,
} from './fareTypes';
export {
  bookingJourneyToJourneyListItem,
  flightAvailabilityJourneyToJourneyListItem,
  type JourneyListItem,
} from './journeyListItems';
export {
  findJourney,
  findSameJourney,
  getConnectedJourneys,
  getDesignatorFromSegments,
  getFlightKey,
  getGoverningSegment,
  getProductClass,
  isJourneyRebooked,
  isPassiveJourney,
} from './journeys';
export {
  getPassengerKeys,
  getPassengerListItem,
  hasSameContacts,
  hasSamePassengerDetails,
  hasSamePassengers,
} from './passengers';
export { allPassengersHaveSeats, shouldAssignSeats } from './seatAssignment';
export type { JourneyLegDetails, ShownFlight } from './shownFlight';
export { getTimeUntilDeparture, isDeparturePast, isSameTrip } from './trips';
