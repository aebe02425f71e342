export { type BookingDetailsParams, buildBookingDetailsParams } from './bookingDetails';
export { type BookingSnapshot, getJourneyFromSnapshot, isChangingFlight } from './bookingSnapshot';
export {
  getBookingAccessRulesJourneyAsync,
  getBrevanBusinessRulesJourneyByJourneyKeyAsync,
  getChangeFlightDates,
  isStaffTravelBooking,
  passengerHasBlockBoardingPassSSRs,
} from './businessRules';
export {
  findCheckedInPassengers,
  formatSequenceNumber,
  isLiftStatusCheckedIn,
  isRestrictedBasedOnFlightStatus,
  isTravelingFromUS,
  isTravelingToCA,
  passengerCanViewBoardingPassForBasicFare,
} from './checkIn';
export {
  type ConfirmationNumber,
  getConfirmationNumber,
  getConfirmationNumberForCarrierCode,
  getConfirmationNumberForConnectedJourneys,
} from './confirmationNumbers';
export {
  getFareCategoryByCode,
  getFareType,
  getIsCrewdeadHeading,
  hasAllDowngradedSegments,
  hasDowngradedSegments,
  hasMixedFares,
  isBrevanReserveCertificateBooking,
  isCrewDeadHeading,
  isDowngradedSegment,
  isUpgradedSegment,
  journeyHasUpgradedSegments,
} from './fares';
export {
  bookingJourneyToJourneyListItem,
  flightAvailabilityJourneyToJourneyListItem,
  type JourneyListItem,
  type JourneyListItemLeg,
  type JourneyListItemSegment,
} from './journeyListItems';
export {
  getConnectedJourneys,
  getDesignatorFromSegments,
  getGoverningSegment,
  getLastLegOrSegment,
  getProductClass,
  isJourneyRebooked,
} from './journeys';
export {
  type FetchFlightInformation,
  type FlightInformationRequest,
  getRadarData,
  getRadarDataForLeg,
} from './liveFlights';
export { allPassengersHaveSeats, shouldAssignSeats } from './seats';
export { getTimeUntilDeparture, isDeparturePast, isSameTrip } from './trips';
