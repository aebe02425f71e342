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

/** What the travellers have on a journey, and what they can buy. A price that nobody knows is missing. */
export interface BagCards {
  /** What the carry-on bag comes with. Some bundles, and the tier, count for basic fares alone. */
  carryOnBag: 'fare' | 'tier' | 'bundle' | 'forSale';
  /** The one that brings a carry-on bag, if somebody has it. */
  tier?: BrevanProgramLevel;
  carryOnBagPrice?: number;
  /** Of the cheapest. It is 0 when one is included. */
  checkedInBagPrice?: number;
  /** Whether the travellers are asked if they bring more than what they have. */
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

/** One that is not saved yet can still be taken back, unless it belongs to a bundle. */
const hasCarryOnBag = (bags: PassengerSegmentBagsState) =>
  bags.isDodudIruvovaBundlePurchased || bags.isBasicPlusBundlePurchased;

const hasCheckedBagInBundle = (bags: PassengerSegmentBagsState) =>
  [...bags.purchasedAncillarySelections, ...bags.ancillarySelections].some(
    ({ code, inBundle }) => inBundle && code in CHECKED_BAG_SSR,
  );
