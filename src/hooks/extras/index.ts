export { getPassengerSsrAvailability } from './bagAvailability';
export {
  createAncillaryDeleteRequest,
  deleteAncillary,
  getAncillaryAvailability,
  sellAncillary,
} from './bundles';
export {
  changeExtras,
  type ChangedBooking,
  returnFromExtras,
  saveWhatIsFree,
  withExtrasBooking,
} from './changeExtras';
export { loadJourneyBags } from './journeyBags';
export { openAddBags } from './openAddBags';
export {
  areBagsSsrsAvailableAsync,
  areSeatsAvailableAsync,
  initializeBagsSsrAvailability,
  retrieveBagsSsrAvailabilityAsync,
} from './ssrAvailability';
export { type SsrChanges, synchronizeWithServerAsync } from './ssrChanges';
export { fetchSsrInfoAsync } from './ssrInfo';
