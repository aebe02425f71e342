export { loadFlightDetails } from './flightDetails';
export { areCardsOld } from './cardAge';
export { createCardList, FIRST_CARDS } from './cardList';
export { getOfflineCheckInFacts } from './checkInFacts';
export { getJourneyInfo, type JourneyInformation } from './journeyInfo';
export {
  getBusinessRule,
  getJourneyProductIdentifier,
  getSegments,
  type JourneyInfoFare,
  type JourneyInfoSegment,
  type JourneyInfoSegments,
} from './journeySegments';
export { getKnownFlights, type KnownFlights } from './knownFlights';
export { getTripFlights } from './liveFlights';
export { getTravelAdvisories, type TravelAdvisory } from './travelAdvisories';
export type { TripInquiry } from './tripInquiry';
