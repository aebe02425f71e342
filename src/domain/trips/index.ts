export { loadFlightDetails } from './flightDetails';
export { areCardsOutdated } from './cardAge';
export { createCardList, FIRST_CARDS } from './cardList';
export { getCardTimes } from './cardTimes';
export { getTripFlightStatus } from './flightStatus';
export type { JourneyInformation } from './journeyInfo';
export { getBusinessRule } from './journeySegments';
export { getTravelAdvisories, type TravelAdvisory } from './travelAdvisories';
