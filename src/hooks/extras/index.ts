export { exchangeBundles } from './bundles';
export {
  changeExtras,
  isInCheckIn,
  returnFromExtras,
  saveWhatIsFree,
  withExtrasBooking,
} from './changeExtras';
export { loadJourneyBags } from './journeyBags';
export { openAddBags } from './openAddBags';
export { openBundleSelection, returnFromBundles } from './openBundleSelection';
export { openCarryOnBaggage, openCheckedBaggage } from './openBagScreens';
export { synchronizeWithServerAsync } from './ssrChanges';
export { takeBagsBack } from './takeBagsBack';
