import { getCart, getPriceDetailsTotal } from '../cart/cart';
import { sumCharges } from '../cart/chargeItems';
import { addUnsavedItem, removeUnsavedItem } from '../cart/unsavedItems';
import { type PriceDetailsType, ShoppingCartType } from '../enumerations/charges';
import type { JourneyBags } from '../records/journeyBags';
import type { PassengerSegmentBagsState } from '../records/passengerBags';
import type { ShoppingCart } from '../records/shoppingCart';
import { arraySum } from '../utilities/lists';
import { getFeesOnFlight } from './ancillarySelections';
import { getBagOffer } from './bagOffers';
import { getSelectedPassengerBags } from './passengerBags';
import { getIncludedBags } from './unsavedBags';

/** A kind of bag, which has its own screen. */
export interface BagKind {
  /** The SSR codes of a passenger's first bag, second bag and so on. */
  codes: readonly string[];
  /**
   * How many bags a passenger has in the session's booking, and how many of them cannot be removed. Saved bags cannot be removed,
   * nor can bags that are included in a bundle, the fare or a tier.
   */
  count: (bags: PassengerSegmentBagsState) => { current: number; minimum: number };
  priceDetailsTypes: readonly PriceDetailsType[];
}

/**
 * The number of bags that the traveller wants for each passenger, by passenger key. Without a number, a passenger keeps their
 * bags.
 */
export type BagChoice = Readonly<Record<string, number>>;

export interface ChoosableBags {
  passengerKey: string;
  bags: PassengerSegmentBagsState;
  current: number;
  minimum: number;
  /** The most bags that the passenger can have, given what is for sale. */
  maximum: number;
}

/** The bags of a kind, for each passenger whose bags are chosen. */
export function listChoosableBags(journeyBags: JourneyBags, kind: BagKind): ChoosableBags[] {
  return getSelectedPassengerBags(journeyBags).map(bags => {
    const { passengerKey = '' } = bags.passenger;
    const { current, minimum } = kind.count(bags);
    const isSoldOut = (code: string) => !getBagOffer(journeyBags.onOffer, code, passengerKey);
    const end = kind.codes.findIndex((code, place) => place >= current && isSoldOut(code));
    const maximum = end < 0 ? kind.codes.length : end;
    return { passengerKey, bags, current, minimum, maximum };
  });
}

interface BagChange {
  ssrCode: string;
  ssrKey: string;
  price: number;
  isRemoval: boolean;
}

/** The bags to add to the session's booking, and those to remove from it, to match the traveller's choice. */
export function getBagChanges(
  journeyBags: JourneyBags,
  kind: BagKind,
  choice: BagChoice,
): BagChange[] {
  return listChoosableBags(journeyBags, kind).flatMap(({ passengerKey, bags, current }) => {
    const wanted = choice[passengerKey] ?? current;
    const findOffer = (code: string) => getBagOffer(journeyBags.onOffer, code, passengerKey);
    const added = kind.codes.slice(current, wanted).flatMap(ssrCode => {
      const offer = findOffer(ssrCode);
      if (!offer) return [];
      return { ssrCode, ssrKey: offer.ssrKey, price: offer.price ?? 0, isRemoval: false };
    });
    const removed = bags.ancillarySelections
      .filter(({ code }) => kind.codes.indexOf(code) >= wanted)
      .map(({ code: ssrCode, ssrKey = '' }) => {
        // A sold-out bag is no longer on offer. Its fee shows the price.
        const price = findOffer(ssrCode)?.price ?? getPaidPrice(journeyBags, bags, ssrCode);
        return { ssrCode, ssrKey, price, isRemoval: true };
      });
    // Bags are added and removed in descending order: the third bag before the second.
    return [...added, ...removed].sort(
      (one, other) => kind.codes.indexOf(other.ssrCode) - kind.codes.indexOf(one.ssrCode),
    );
  });
}

function getPaidPrice(
  { booking, journeyKey }: JourneyBags,
  { passenger }: PassengerSegmentBagsState,
  ssrCode: string,
): number {
  const journey = booking.journeys.find(it => it.journeyKey === journeyKey);
  const fees = getFeesOnFlight(passenger.fees, journey?.segments[0]);
  const charges = fees.filter(fee => fee.ssrCode === ssrCode).flatMap(fee => fee.serviceCharges);
  return sumCharges(charges);
}

export function getBagKeysToUpdate(changes: readonly BagChange[]) {
  const getKeys = (isRemoval: boolean) =>
    changes.filter(change => change.isRemoval === isRemoval).map(({ ssrKey }) => ssrKey);
  return { toAdd: getKeys(false), toRemove: getKeys(true) };
}

/** The cart of the session's booking, with its unsaved free bags and with changes that are not sent to the airline yet. */
export function getCartWithBags(
  { booking, snapshot, journeyKey }: JourneyBags,
  changes: readonly BagChange[] = [],
): ShoppingCart {
  const shoppingCartType = ShoppingCartType.BookingManagement;
  const cartInState = getIncludedBags(booking, snapshot).reduce(
    (cart, bag) => addUnsavedItem(cart, { booking, snapshot, amount: 0, ...bag }),
    getCart({ booking, snapshot, shoppingCartType }),
  );
  // The changes are in descending order, but the cart lists the first bag first.
  return changes.reduceRight((cart, { ssrCode: code, price: amount, isRemoval }) => {
    const change = { booking, snapshot, code, amount, journeyKey };
    return isRemoval ? removeUnsavedItem(cart, change) : addUnsavedItem(cart, change);
  }, cartInState);
}

/** The price of all unsaved bags of a kind. */
export const getBagsTotal = (cart: ShoppingCart, { priceDetailsTypes }: BagKind): number =>
  arraySum(priceDetailsTypes, type => getPriceDetailsTotal(cart, type));
