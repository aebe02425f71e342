export { getJourneys, searchJourneys } from './journeys';
export type { FoundFlight } from './foundFlight';
export type { LegNews } from './legNews';
export { lookUpFlights } from './lookUpFlights';
export { recallTripNews } from './tripNews';
