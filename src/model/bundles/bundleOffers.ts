/*
 * Prepares the bundles on offer for display and works out the balance that the present choices
 * lead to. Both results combine two sources: the fees already in the booking, limited to one
 * journey, and the choices, which are passed in separately by passenger key. No state is kept
 * between calls, so a changed choice needs a new call.
 */
import { getBalanceDue } from '../bookings/balanceDue';
import { getFeePrice } from '../cart/chargeItems';
import {
  BagBundleFeeCode,
  PLUS_BINDLE_BUNDLE_FEE_CODES,
  STARTER_BINDLE_BUNDLE_FEE_CODES,
} from '../codes/bundles';
import { FeeCode } from '../codes/fees';
import { BagSSRCodes } from '../codes/ssrs';
import { BundleItemIconType, BundleType } from '../enumerations/extras';
import type { AncillaryItem, AncillaryWrapper } from '../records/ancillaries';
import type { Booking } from '../records/booking';
import type { BookingPassenger } from '../records/bookingPassenger';
import type { BundleOffer } from '../records/bundleOffer';
import { arraySum } from '../utilities/lists';
import { type BundleChoices, getFeesOnJourney, isBundleFee, isPendingBundle } from './bundleFees';
import { getBundlePrice } from './bundleSale';

interface BundleSale {
  /** The session's booking. */
  booking: Booking;
  journeyKey: string;
  /** The passengers who can get a bundle. */
  passengerKeys: readonly string[];
  bundlesOnOffer: readonly AncillaryWrapper[];
  /**
   * A passenger without an entry has no bundle chosen.
   */
  choices: BundleChoices;
}

/** The bundles on offer, with the present choice for each passenger. */
export function listBundleOffers(sale: BundleSale): BundleOffer[] {
  // The passengers keep the order of the booking, not that of `passengerKeys`.
  const passengers = sale.booking.passengers.filter(({ passengerKey = '' }) =>
    sale.passengerKeys.includes(passengerKey),
  );
  return sale.bundlesOnOffer.map(bundle => {
    const { code = '', baseAmount = 0, taxAmount = 0, unbundledPrice = 0 } = bundle;
    return {
      code,
      type: getBundleType(code),
      baseAmount,
      taxAmount,
      unbundledPrice,
      items: bundle.ancillaryItems.flatMap(getOfferItem),
      passengers: passengers.map(passenger => getBundlePassenger(sale, code, passenger)),
    };
  });
}

/** The largest bundle for a flexible fare counts as a plus bundle if it is sold during the check-in. */
const PLUS_BUNDLES = [...PLUS_BINDLE_BUNDLE_FEE_CODES, BagBundleFeeCode.FlexibleMaxCheckInBindle];

function getBundleType(code: string): BundleType | undefined {
  // A bundle with a code in neither list gets no type but is still listed.
  if (STARTER_BINDLE_BUNDLE_FEE_CODES.includes(code)) return BundleType.StarterBindle;
  return PLUS_BUNDLES.includes(code) ? BundleType.PlusBindle : undefined;
}

const ICON_TYPES: Readonly<Record<string, BundleItemIconType>> = {
  [BagSSRCodes.FirstBag]: BundleItemIconType.Bag,
  [BagSSRCodes.SecondBag]: BundleItemIconType.Bag,
  [BagSSRCodes.ThirdBag]: BundleItemIconType.Bag,
  [BagSSRCodes.CarryOnBag]: BundleItemIconType.Bag,
  [FeeCode.Seat]: BundleItemIconType.Seat,
  [BagBundleFeeCode.BoardingPass]: BundleItemIconType.Ticket,
};

/**
 * Returns a list, so that `flatMap` drops an item that lacks a name or a description. A code
 * without an icon of its own gets the refresh icon.
 */
const getOfferItem = ({ code = '', name, description }: AncillaryItem) =>
  name && description
    ? [{ name, description, iconType: ICON_TYPES[code] ?? BundleItemIconType.Refresh }]
    : [];

function getBundlePassenger(
  { booking, journeyKey, choices }: BundleSale,
  code: string,
  passenger: BookingPassenger,
) {
  const { passengerKey: key = '', name } = passenger;
  const [bundleFee] = getFeesOnJourney(booking, journeyKey, passenger).filter(isBundleFee);
  // Choosing one bundle disables the others for this passenger. With no choice, every bundle stays
  // open, even if the booking already holds a fee for one.
  const chosen = choices[key];
  // A middle name is cut to its initial, and missing parts are left out without a spare blank:
  // "Ann", "May", "Reed" becomes "Ann M. Reed".
  return {
    key,
    name: [name?.first, name?.middle && `${name.middle[0]}.`, name?.last].filter(Boolean).join(' '),
    selected: chosen === code,
    purchased: bundleFee?.code === code && bundleFee.isConfirmed === true,
    disabled: chosen !== undefined && chosen !== code,
  };
}

/** The balance due if the chosen bundles replace the unsaved ones. */
export function getTotalWithBundles({
  booking,
  journeyKey,
  bundlesOnOffer,
  choices,
}: Omit<BundleSale, 'passengerKeys'>): number {
  // Looks at all passengers of the booking, but at this journey alone. Unsaved bundles on another
  // journey stay in the balance.
  const pending = booking.passengers
    .flatMap(passenger => getFeesOnJourney(booking, journeyKey, passenger))
    .filter(isPendingBundle);
  // Yields one bundle per passenger, so a bundle chosen by two passengers is charged twice. A code
  // that is not on offer adds nothing.
  const chosen = Object.values(choices).flatMap(
    code => bundlesOnOffer.find(bundle => bundle.code === code) ?? [],
  );
  // The balance already includes the unsaved bundles, so they must come off before the chosen ones
  // are added. With 100 due, an unsaved bundle of 69 and a chosen one of 28.75, the result is 100
  // - 69 + 28.75 = 59.75.
  return getBalanceDue(booking) - arraySum(pending, getFeePrice) + arraySum(chosen, getBundlePrice);
}
