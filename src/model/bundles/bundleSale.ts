import { signOfAmount } from '../amounts/compareAmounts';
import { getFeePrice } from '../cart/chargeItems';
import { SEAT_FEE_CODES } from '../codes/fees';
import { SEAT_RESTRICTED_SSRS } from '../codes/ssrs';
import { BagFeeCodes, SpecialBagCodes } from '../enumerations/extras';
import type { AncillaryWrapper, AvailableAncillaries } from '../records/ancillaries';
import type { Booking } from '../records/booking';
import type { PassengerFee } from '../records/bookingPassenger';
import { getFeesOnJourney, isBundleFee } from './bundleFees';

const PAID_EXTRAS: readonly string[] = [...Object.values(BagFeeCodes), ...SEAT_FEE_CODES];

const SPECIAL_SSRS: readonly string[] = [
  SpecialBagCodes.Bike,
  SpecialBagCodes.Weapon,
  SpecialBagCodes.SportsEquipment,
  ...SEAT_RESTRICTED_SSRS,
];

/**
 * Whether the given passengers can buy bundles for a journey. They cannot if one of them has already paid for a bundle, a bag or a
 * seat. They also cannot if any passenger on the journey has a special bag, such as a bicycle, or a service for which the airline
 * assigns the seat.
 */
export function canBuyBundles(
  booking: Booking,
  journeyKey: string,
  passengerKeys: readonly string[],
): boolean {
  const hasPaid = booking.passengers
    .filter(({ passengerKey = '' }) => passengerKeys.includes(passengerKey))
    .flatMap(passenger => getFeesOnJourney(booking, journeyKey, passenger))
    .some(isPaidExtra);
  const ssrs = booking.journeys
    .filter(journey => journey.journeyKey === journeyKey)
    .flatMap(({ segments }) => segments)
    .flatMap(({ passengerSegment }) => passengerSegment)
    .flatMap(passenger => passenger.ssrs);
  return !hasPaid && !ssrs.some(({ ssrCode = '' }) => SPECIAL_SSRS.includes(ssrCode));
}

function isPaidExtra(fee: PassengerFee): boolean {
  const isExtra = isBundleFee(fee) || PAID_EXTRAS.includes(fee.code ?? '');
  return isExtra && fee.isConfirmed === true && signOfAmount(getFeePrice(fee)) > 0;
}

/** Picks the bundles for a journey from all that the airline offers for its booking. Each bundle code is listed once. */
export function getBundlesOfJourney(
  { success, ancillaryWrappers }: AvailableAncillaries,
  { journeys }: Booking,
  journeyKey: string,
): AncillaryWrapper[] {
  const { designator } = journeys.find(journey => journey.journeyKey === journeyKey) ?? {};
  if (!success || !designator) return [];
  const bundles = ancillaryWrappers.filter(
    ({ code, journeyOrigin, journeyDestination }) =>
      code && journeyOrigin === designator.origin && journeyDestination === designator.destination,
  );
  return bundles.filter(({ code }, place) => bundles.findIndex(it => it.code === code) === place);
}

/** With tax, for one passenger. */
export const getBundlePrice = ({ baseAmount = 0, taxAmount = 0 }: AncillaryWrapper): number =>
  baseAmount + taxAmount;

/** Undefined if there are no bundles, or if one of them has no price. */
export function getLowestBundlePrice(bundles: readonly AncillaryWrapper[]): number | undefined {
  const price = Math.min(...bundles.map(getBundlePrice));
  return price > 0 && bundles.length > 0 ? price : undefined;
}
