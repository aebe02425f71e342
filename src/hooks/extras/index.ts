export { getPassengerSsrAvailability } from './bagAvailability';
export {
  createAncillaryDeleteRequest,
  deleteAncillary,
  exchangeBundles,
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
export { openBundleSelection, returnFromBundles } from './openBundleSelection';
export { openCarryOnBaggage, openCheckedBaggage } from './openBagScreens';
export {
  areBagsSsrsAvailableAsync,
  areSeatsAvailableAsync,
  initializeBagsSsrAvailability,
  retrieveBagsSsrAvailabilityAsync,
} from './ssrAvailability';
export { type SsrChanges, synchronizeWithServerAsync } from './ssrChanges';
export { fetchSsrInfoAsync } from './ssrInfo';
export { takeBagsBack } from './takeBagsBack';
