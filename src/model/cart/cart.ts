/*
 * Builds the shopping cart for a booking and computes totals from it. getCart starts from an empty
 * cart and fills in the breakdown lists, and, except for a new booking, the journeys and then the
 * seats total, which is read from those journeys. The other functions take a finished cart and
 * return a new cart or a sum, without changing the one they were given.
 */
import { getBalanceDue } from '../bookings/balanceDue';
import type { BookingSnapshot } from '../bookings/bookingSnapshot';
import { BUNDLE_FEE_CODES } from '../codes/bundles';
import { FeeCategory, type PriceDetailsType, ShoppingCartType } from '../enumerations/charges';
import type { Booking } from '../records/booking';
import type {
  PriceDetails,
  ShoppingCart,
  ShoppingCartBreakdownItem,
  ShoppingCartJourney,
} from '../records/shoppingCart';
import { arraySum } from '../utilities/lists';
import { generateShoppingCartBreakdown } from './breakdown';
import { getShoppingCartJourneys } from './journeySections';
import { getPriceTotalAmount } from './priceDetails';
import { addSeatFeesToBooking } from './seatAdjustment';

interface CartRequest {
  /** The booking that the cart is for. `amountDue` is its balance. */
  booking: Booking;
  /** The booking whose changes are priced. By default, this is `booking`. Not used for a new booking or a flight change. */
  workingBooking?: Booking;
  /** The earlier state of the booking, with which it is compared. */
  snapshot: BookingSnapshot;
  shoppingCartType: ShoppingCartType;
  /**
   * With an empty list, no journeys are built, and the seats total stays 0.
   */
  feeCategories?: readonly FeeCategory[];
}

export function getCart({
  booking,
  workingBooking = booking,
  snapshot,
  shoppingCartType,
  feeCategories = [FeeCategory.All],
}: CartRequest): ShoppingCart {
  // Holds the values that no later step replaces, such as the balance, which is that of the
  // booking even if the changes of a working booking are priced.
  const emptyCart: ShoppingCart = {
    booking,
    shoppingCartType,
    onlyUnconfirmedFees: shoppingCartType !== ShoppingCartType.ChangeFlight,
    currencyCode: booking.currencyCode,
    feeCategories,
    ancillariesBreakdown: [],
    faresBreakdown: [],
    othersBreakdown: [],
    taxesAndFeesBreakdown: [],
    ignoredBreakdown: [],
    unsavedItemsBreakdown: [],
    journeys: [],
    hasShoppingCartJourneys: false,
    seatsTotal: 0,
    unsavedItemsTotal: 0,
    amountDue: getBalanceDue(booking),
  };
  switch (shoppingCartType) {
    case ShoppingCartType.BookingCreation:
      // No snapshot is passed, so the full cost is listed. The journeys stay empty.
      return { ...emptyCart, ...generateShoppingCartBreakdown(booking) };
    case ShoppingCartType.ChangeFlight: {
      // The fees are compared as they are, without the seat adjustment used below.
      const breakdown = generateShoppingCartBreakdown(booking, snapshot);
      return withJourneys({ ...emptyCart, ...breakdown }, booking, snapshot);
    }
    default: {
      // The adjusted seat fees serve the breakdown only. The journeys below are built from the
      // working booking itself.
      const priced = addSeatFeesToBooking(workingBooking, snapshot.committedSnapshot);
      const breakdown = generateShoppingCartBreakdown(priced, snapshot);
      return withJourneys({ ...emptyCart, ...breakdown }, workingBooking, snapshot);
    }
  }
}

function withJourneys(cart: ShoppingCart, booking: Booking, snapshot: BookingSnapshot) {
  const priced = refreshJourneyBreakdown(cart, booking, snapshot);
  // The total must be taken after the journeys are rebuilt, since it sums their sections.
  return { ...priced, seatsTotal: getSeatsTotal(priced.journeys) };
}

/** Rebuilds the journeys of the cart, with its unsaved items. */
export function refreshJourneyBreakdown(
  cart: ShoppingCart,
  booking: Booking,
  snapshot: BookingSnapshot,
): ShoppingCart {
  // Unsaved items are read from the cart, so a caller who changes them must put them into the cart
  // before calling this.
  const { feeCategories, onlyUnconfirmedFees, unsavedItemsBreakdown: unsavedItems } = cart;
  // Returns the same cart object, with the journeys it already had.
  if (feeCategories.length === 0) return cart;
  const request = { booking, snapshot, feeCategories, onlyUnconfirmedFees, unsavedItems };
  const journeys = getShoppingCartJourneys(request);
  return { ...cart, journeys, hasShoppingCartJourneys: journeys.length > 0 };
}

/** A copy of the cart whose journeys have only charges and credits of the given types. */
export function filterShoppingCartPriceDetails(
  cart: ShoppingCart,
  priceDetailsTypes: readonly PriceDetailsType[],
): ShoppingCart {
  const isWanted = ({ type }: PriceDetails) => priceDetailsTypes.includes(type);
  const journeys = cart.journeys.map(journey => ({
    ...journey,
    charges: journey.charges.filter(isWanted),
    credits: journey.credits.filter(isWanted),
  }));
  // Bundle charges and the totals stay those of the unfiltered cart.
  return { ...cart, journeys };
}

/**
 * Adds the bundles in the journeys to the unsaved items whose fee code is that of a bundle.
 */
export function getBundlesTotal({ journeys, unsavedItemsBreakdown }: ShoppingCart): number {
  const unsavedBundles = unsavedItemsBreakdown.filter(({ feeCode = '' }) =>
    BUNDLE_FEE_CODES.includes(feeCode),
  );
  return (
    arraySum(journeys, journey => sumSections(journey.bundleCharges)) + sumItems(unsavedBundles)
  );
}

/** The total of all charges of a type. Credits are not subtracted. */
export const getPriceDetailsTotal = ({ journeys }: ShoppingCart, type: PriceDetailsType): number =>
  arraySum(journeys, ({ charges }) => sumSections(charges.filter(it => it.type === type)));

/**
 * Counts credits as well as charges, unlike getPriceDetailsTotal.
 */
const getSeatsTotal = (journeys: readonly ShoppingCartJourney[]) =>
  arraySum(journeys, ({ charges, credits }) =>
    sumSections([...charges, ...credits].filter(it => it.feeCategory === FeeCategory.Seats)),
  );

/**
 * Adds up the children of each section, so a section without children counts as 0.
 */
const sumSections = (sections: readonly PriceDetails[]) =>
  arraySum(sections, ({ children }) => arraySum(children, getPriceTotalAmount));

/**
 * The amount of an item is for one unit, so 2 x 25 adds 50. An item whose count has dropped to 0
 * adds nothing.
 */
export const sumItems = (items: readonly ShoppingCartBreakdownItem[]): number =>
  arraySum(items, ({ amount, count }) => amount * count);
