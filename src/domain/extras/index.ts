export { exchangeBundles } from './bundles';
export { changeExtras, isInCheckIn, saveChangesIfFree, withExtrasBooking } from './changeExtras';
export { loadJourneyBags } from './journeyBags';
export { openAddBags } from './openAddBags';
export { openBundleSelection, returnFromBundles } from './openBundleSelection';
export { openCarryOnBaggage, openCheckedBaggage } from './openBagScreens';
export { returnFromExtras } from './returnFromExtras';
export { synchronizeWithServerAsync } from './ssrChanges';
export { discardAddedBags } from './discardAddedBags';
