export { fetchFlightInformation } from './flightInformation';
export { getJourneys, getTripInfoByLeg } from './journeys';
export { fetchTripStatusByLegKeys, getJourneyLeg } from './tripStatus';
