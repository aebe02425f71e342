export {
  type BoardingPassPassengers,
  getBrevanBusinessRulesBoardingPassPassengers,
} from './boardingPassPassengers';
export { createCardList, FIRST_CARDS } from './cardList';
export { checkPassengersHaveCheckedIn, getPassengerSegments } from './checkInWindow';
export { getJourneyLegs, type JourneyLegDetails } from './flightDetails';
export { getLegStatus } from './flightStatus';
export { getJourneyInfo, type JourneyInformation } from './journeyInfo';
export {
  getJourneyDirection,
  getJourneyProductIdentifier,
  getSegments,
  type JourneyInfoFare,
  type JourneyInfoSegment,
  type JourneyInfoSegments,
} from './journeySegments';
export { getKnownFlights, type KnownFlights } from './knownFlights';
export { findFlightInformation } from './liveFlights';
export { getTravelAdvisories, type TravelAdvisory } from './travelAdvisories';
export type { TripInquiry } from './tripInquiry';
export { useBooking } from './useBooking';
