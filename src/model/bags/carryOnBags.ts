import { BagBundleFeeCode } from '../codes/bundles';
import { PriceDetailsType } from '../enumerations/charges';
import { BundleType } from '../enumerations/extras';
import type { BagKind, ChoosableBags } from './bagChoice';

const CODE = BagBundleFeeCode.BasicBundle;

/** A passenger has one or none. */
export const CARRY_ON_BAG: BagKind = {
  codes: [CODE],
  count({ ancillarySelections, carryOnBagCount, isBasicPlusBundlePurchased }) {
    const isAdded = ancillarySelections.some(({ code }) => code === CODE);
    const canBeTakenBack = isAdded && !isBasicPlusBundlePurchased;
    return { current: carryOnBagCount, minimum: canBeTakenBack ? 0 : carryOnBagCount };
  },
  priceDetailsTypes: [PriceDetailsType.DodudIruvova, PriceDetailsType.UnconfirmedBaggage],
};

/** What has brought a passenger the bag that they cannot take back, if there is one. */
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
