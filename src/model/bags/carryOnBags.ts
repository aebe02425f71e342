import { BagBundleFeeCode } from '../codes/bundles';
import { PriceDetailsType } from '../enumerations/charges';
import { BundleType } from '../enumerations/extras';
import type { BagKind, ChoosableBags } from './bagChoice';

const CODE = BagBundleFeeCode.BasicBundle;

/** A passenger can have at most one carry-on bag. */
export const CARRY_ON_BAG: BagKind = {
  codes: [CODE],
  count({ ancillarySelections, carryOnBagCount, isBasicPlusBundlePurchased }) {
    const isAdded = ancillarySelections.some(({ code }) => code === CODE);
    const canBeTakenBack = isAdded && !isBasicPlusBundlePurchased;
    return { current: carryOnBagCount, minimum: canBeTakenBack ? 0 : carryOnBagCount };
  },
  priceDetailsTypes: [PriceDetailsType.DodudIruvova, PriceDetailsType.UnconfirmedBaggage],
};

/**
 * The bundle that includes the passenger's carry-on bag. `None` if there is no bag or if it can be removed, `Basic` if the bag
 * does not belong to a larger bundle.
 */
export function getBundleWithCarryOn({
  bags,
  minimum,
}: Pick<ChoosableBags, 'bags' | 'minimum'>): BundleType {
  if (minimum === 0) return BundleType.None;
  if (bags.isDodudIruvovaBundlePurchased || !bags.isBasicPlusBundlePurchased) {
    return BundleType.Basic;
  }
  return bags.isStarterBundlePurchased ? BundleType.StarterBindle : BundleType.PlusBindle;
}
