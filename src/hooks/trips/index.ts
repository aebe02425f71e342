export { loadFlightDetails } from './flightDetails';
export { areCardsOld } from './cardAge';
export { createCardList, FIRST_CARDS } from './cardList';
export { getCardTimes } from './cardTimes';
export { getTripFlightStatus } from './flightStatus';
export { getJourneyInfo, type JourneyInformation } from './journeyInfo';
export { getBusinessRule, getJourneyProductIdentifier, getSegments } from './journeySegments';
export { getTravelAdvisories, type TravelAdvisory } from './travelAdvisories';
