import { BagBundleFeeCode } from '../codes/bundles';
import {
  BREVAN_FARE_CATEGORIES,
  BREVAN_FARE_CATEGORIES_CODES,
  BrevanProductClasses,
  getJourneyProductClass,
  getProductIdentifierByCode,
} from '../codes/products';
import { CHECKED_BAG_SSR } from '../codes/ssrs';
import type { BrevanProgramLevel } from '../enumerations/passengers';
import type { JourneyBags } from '../records/journeyBags';
import type { PassengerSegmentBagsState } from '../records/passengerBags';
import { getLowestPrice } from './bagOffers';
import { findTierWithCarryOn, getSelectedPassengerBags } from './passengerBags';

/** The bags that the passengers have on a journey, and those that they can buy. Unknown prices are undefined. */
export interface BagCards {
  /**
   * What includes the carry-on bag, if anything does. "bundle" also stands for saved bags that were bought separately. Tiers and
   * bundles only matter for basic fares, because all other fares include the bag.
   */
  carryOnBag: 'fare' | 'tier' | 'bundle' | 'forSale';
  /** The tier that includes a carry-on bag, if a passenger has such a tier. */
  tier?: BrevanProgramLevel;
  carryOnBagPrice?: number;
  /** The price of the cheapest checked bag. 0 if one is included for all passengers. */
  checkedInBagPrice?: number;
  /** Whether to ask the traveller if they bring additional bags. */
  displayBagMessage: boolean;
}

export function getBagCards(bags: JourneyBags): BagCards {
  const productClass = getJourneyProductClass(bags.booking, bags.journeyKey);
  const fare = getProductIdentifierByCode(productClass);
  const isWendle = fare.includes(BrevanProductClasses.Wendle);
  const isReserve =
    BREVAN_FARE_CATEGORIES_CODES[productClass] === BREVAN_FARE_CATEGORIES.BrevanReserve;
  const passengers = getSelectedPassengerBags(bags);

  const carryOnBag = getCarryOnBag(bags, passengers, fare.includes(BrevanProductClasses.Basic));
  const isCheckedBagIncluded = isWendle || isReserve || passengers.every(hasCheckedBagInBundle);
  return {
    carryOnBag,
    tier: findTierWithCarryOn(bags.booking),
    carryOnBagPrice: getLowestPrice(bags, [BagBundleFeeCode.BasicBundle]),
    checkedInBagPrice: isCheckedBagIncluded
      ? 0
      : getLowestPrice(bags, Object.keys(CHECKED_BAG_SSR)),
    displayBagMessage: !isWendle && carryOnBag !== 'tier',
  };
}

function getCarryOnBag(
  { booking }: JourneyBags,
  passengers: readonly PassengerSegmentBagsState[],
  isBasicFare: boolean,
): BagCards['carryOnBag'] {
  if (!isBasicFare) return 'fare';
  if (findTierWithCarryOn(booking)) return 'tier';
  return passengers.every(hasCarryOnBag) ? 'bundle' : 'forSale';
}

/** Ignores an unsaved carry-on bag that was bought separately, because it can still be removed. */
const hasCarryOnBag = (bags: PassengerSegmentBagsState) =>
  bags.isDodudIruvovaBundlePurchased || bags.isBasicPlusBundlePurchased;

const hasCheckedBagInBundle = (bags: PassengerSegmentBagsState) =>
  [...bags.purchasedAncillarySelections, ...bags.ancillarySelections].some(
    ({ code, inBundle }) => inBundle && code in CHECKED_BAG_SSR,
  );
