export { getAppNeedsUpdate } from './appUpdate';
export { untilNetworkIsKnown, useConnectivity } from './connectivity';
export { type FlightSearch, persistStatusQuery, useFlightStatusQueryCache } from './flightSearches';
export { useSessionBookingInfo, useSessionDefaults } from './shownOnce';
