export { getAppNeedsUpdate } from './appUpdate';
export { waitForNetworkState, useConnectivity } from './connectivity';
export { type FlightSearch, persistStatusQuery, useFlightStatusQueryCache } from './flightSearches';
export { useSessionBookingInfo, useSessionDefaults } from './shownOnce';
