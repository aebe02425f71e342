export { type BagCards, getBagCards } from './bagCards';
export {
  type BagChoice,
  type BagKind,
  type ChoosableBags,
  getBagChanges,
  getBagKeysToUpdate,
  getBagsTotal,
  getCartWithBags,
  listChoosableBags,
} from './bagChoice';
export { getLowestPrice } from './bagOffers';
export { CARRY_ON_BAG, getBundleWithCarryOn } from './carryOnBags';
export { CHECKED_BAGS, getCheckedBagPrices } from './checkedBags';
export { getPassengerBags, getSelectedPassengerBags } from './passengerBags';
export {
  getBagKeysToRemove,
  getPaidBagKeysToRemove,
  hasAddedBagOnJourney,
  hasSameBagSelection,
} from './unsavedBags';
