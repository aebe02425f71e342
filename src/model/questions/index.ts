export { type BookingDetailsParams, buildBookingDetailsParams } from './bookingDetails';
export { getDue, isBalanceDue } from './bookingQuestions';
export type { BookingSnapshot } from './bookingSnapshot';
export {
  getBrevanBusinessRulesJourneyByJourneyKeyAsync,
  getChangeFlightDates,
  isAnyDisrupted,
  isStaffTravelBooking,
  isTravelAgencyBooking,
} from './businessRulesQuestions';
export {
  findCheckedInPassengers,
  formatSequenceNumber,
  isAnybodyCheckedIn,
  isEverybodyCheckedIn,
  isLiftStatusCheckedIn,
  isRestrictedBasedOnFlightStatus,
  isTravelingFromUS,
  isTravelingToCA,
} from './checkInQuestions';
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
} from './fareQuestions';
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
  getGoverningSegment,
  getProductClass,
  isJourneyRebooked,
  isPassiveJourney,
  nameFlight,
} from './journeyQuestions';
export {
  describeListedPassenger,
  getPassengerKeys,
  hasSameContacts,
  hasSameDetails,
  hasSamePeople,
} from './passengerQuestions';
export { allPassengersHaveSeats, shouldAssignSeats } from './seatQuestions';
export type { JourneyLegDetails, ShownFlight } from './shownFlight';
export { getTimeUntilDeparture, isDeparturePast, isSameTrip } from './tripQuestions';
