export {
  type BundleChoices,
  compareBundles,
  getPendingBundles,
  isPendingBundle,
} from './bundleFees';
export { getTotalWithBundles, listBundleOffers } from './bundleOffers';
export { canBuyBundles, getBundlesOfJourney, getLowestBundlePrice } from './bundleSale';
