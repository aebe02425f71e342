export { getJourneys, searchJourneys } from './journeys';
export type { FoundFlight } from './foundFlight';
export type { LegUpdate } from './legUpdate';
export { lookUpFlights } from './lookUpFlights';
export { getStoredTripUpdates } from './tripUpdates';
