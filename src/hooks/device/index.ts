export { getAppNeedsUpdate } from './appUpdate';
export { untilNetworkIsKnown, useConnectivity } from './connectivity';
export { persistStatusQuery, useFlightStatusQueryCache } from './flightSearches';
export { createSessionDefaults, useSessionBookingInfo, useSessionDefaults } from './shownOnce';
