export { getPassengerSsrAvailability } from './bagAvailability';
export {
  createAncillaryDeleteRequest,
  deleteAncillary,
  getAncillaryAvailability,
  sellAncillary,
} from './bundles';
export { openAddBags } from './openAddBags';
export {
  areBagsSsrsAvailableAsync,
  areSeatsAvailableAsync,
  initializeBagsSsrAvailability,
  retrieveBagsSsrAvailabilityAsync,
} from './ssrAvailability';
export { type SsrChanges, synchronizeWithServerAsync } from './ssrChanges';
export { fetchSsrInfoAsync } from './ssrInfo';
