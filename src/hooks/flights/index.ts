export { fetchFlightInformation } from './flightInformation';
export { getJourneys, getTripInfoByLeg, searchJourneys } from './journeys';
export type { FoundFlight } from './foundFlight';
export { lookUpFlights } from './lookUpFlights';
export { fetchTripStatusByLegKeys } from './tripStatus';
