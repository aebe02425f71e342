export { getAppNeedsUpdate } from './appUpdate';
export { useConnectivity, waitForNetworkState } from './connectivity';
export { type FlightSearch, persistStatusQuery, useFlightStatusQueryCache } from './flightSearches';
export { useSessionBookingInfo, useSessionDefaults } from './shownOnce';
