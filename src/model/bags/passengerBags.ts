import {
  ALL_BASIC_CARRY_ON_BUNDLE_CODES,
  PLUS_BINDLE_BUNDLE_FEE_CODES,
  STARTER_BINDLE_BUNDLE_FEE_CODES,
} from '../codes/bundles';
import { CARRY_ON_FEE_CODES } from '../codes/fees';
import {
  BrevanProductClasses,
  getJourneyProductClass,
  getProductIdentifierByCode,
} from '../codes/products';
import { CARRY_ON_BAG_SSR_CODE, CHECKED_BAG_SSR } from '../codes/ssrs';
import { BrevanProgramLevel, getBrevanProgramLevel } from '../enumerations/passengers';
import type { Booking } from '../records/booking';
import type { PassengerFee } from '../records/bookingPassenger';
import type { JourneyBags } from '../records/journeyBags';
import type { AncillarySelection, PassengerSegmentBagsState } from '../records/passengerBags';
import { arrayMax } from '../utilities/lists';
import {
  getFeesOnFlight,
  getPassengerSegmentAncillary,
  type JourneyOfBooking,
} from './ancillarySelections';
import { countBagTypes } from './bagTypes';

type Bags = readonly AncillarySelection[];

/** The bags of each passenger on a journey, and the bundles that they have. */
export function getPassengerBags(request: JourneyOfBooking): PassengerSegmentBagsState[] {
  const { booking, journeyKey } = request;
  const segment = booking.journeys.find(it => it.journeyKey === journeyKey)?.segments[0];
  const isCarryOnIncluded = hasIncludedCarryOn(booking, journeyKey);

  return booking.passengers.map(passenger => {
    const ancillary = getPassengerSegmentAncillary(request, passenger.passengerKey);
    const purchased = ancillary.purchasedAncillarySelections;
    const bags = [...purchased, ...ancillary.ancillarySelections];
    return {
      ...ancillary,
      ...getBundleFlags(getFeesOnFlight(passenger.fees, segment), bags),
      passenger,
      bagCount: getHighestNumber(purchased),
      checkedInBagCount: getHighestNumber(bags),
      carryOnBagCount: isCarryOnIncluded || bags.some(isCarryOn) ? 1 : 0,
      displayBagTypes: countBagTypes(purchased),
    };
  });
}

/** The bags of those passengers for whom the traveller chooses bags. */
export const getSelectedPassengerBags = (bags: JourneyBags): PassengerSegmentBagsState[] =>
  getPassengerBags(bags).filter(({ passenger }) =>
    bags.passengerKeys.includes(passenger.passengerKey ?? ''),
  );

/** Whether the fare or a tier includes a carry-on bag. Only basic fares do not include one. */
function hasIncludedCarryOn(booking: Booking, journeyKey: string): boolean {
  const fare = getProductIdentifierByCode(getJourneyProductClass(booking, journeyKey));
  return !fare.includes(BrevanProductClasses.Basic) || findTierWithCarryOn(booking) !== undefined;
}

/** The first tier in the booking that includes a carry-on bag. One passenger's tier applies to all passengers. */
export const findTierWithCarryOn = ({ passengers }: Booking): BrevanProgramLevel | undefined =>
  passengers
    .map(({ program }) => getBrevanProgramLevel(program?.levelCode))
    .find(level => !TIERS_WITHOUT_CARRY_ON.includes(level));

const TIERS_WITHOUT_CARRY_ON = [BrevanProgramLevel.Basic, BrevanProgramLevel.Tovin];

/** The number of checked bags. Of two bags, the booking may list only the second. */
const getHighestNumber = (bags: Bags) =>
  arrayMax(bags.map(({ code }) => CHECKED_BAG_SSR[code] ?? 0));

const isCarryOn = ({ code }: AncillarySelection) =>
  code === CARRY_ON_BAG_SSR_CODE || CARRY_ON_FEE_CODES.includes(code);

/** Searches all fees, because the fee of the bundle may come after another one, such as a seat fee. */
function getBundleFlags(fees: readonly PassengerFee[], bags: Bags) {
  const hasFee = (codes: readonly string[]) => fees.some(({ code = '' }) => codes.includes(code));
  return {
    isStarterBundlePurchased: hasFee(STARTER_BINDLE_BUNDLE_FEE_CODES),
    isPlusBundlePurchased: hasFee(PLUS_BINDLE_BUNDLE_FEE_CODES),
    isDodudIruvovaBundlePurchased: fees.some(
      ({ code = '', isConfirmed = false }) => isConfirmed && CARRY_ON_FEE_CODES.includes(code),
    ),
    isBasicPlusBundlePurchased:
      hasFee(ALL_BASIC_CARRY_ON_BUNDLE_CODES) || bags.some(bag => bag.inBundle && isCarryOn(bag)),
  };
}
