import { isSameAmount, signOfAmount } from '../amounts/compareAmounts';
import type { BookingSnapshot } from '../questions/bookingSnapshot';
import type { Booking } from '../records/booking';
import type { PassengerSegmentAncillary } from '../records/passengerBags';
import type { ShoppingCart, ShoppingCartBreakdownItem } from '../records/shoppingCart';
import { refreshJourneyBreakdown, sumItems } from './cart';

interface UnsavedChange {
  booking: Booking;
  snapshot: BookingSnapshot;
  /** Of the service, or of the fee for a carry-on bag. */
  code: string;
  /** The price of one. */
  amount: number;
  journeyKey: string;
}

type Items = readonly ShoppingCartBreakdownItem[];

/** The cart after the traveller has added something on the screen. The airline hears of it when they confirm. */
export function addUnsavedItem(
  cart: ShoppingCart,
  change: UnsavedChange & { passenger?: Pick<PassengerSegmentAncillary, 'ancillarySelections'> },
): ShoppingCart {
  const { code, amount, passenger } = change;
  const items = cart.unsavedItemsBreakdown;
  const known = findItem(items, code);
  if (known && isSameAmount(known.amount, amount)) {
    return withItems(cart, change, countItem(items, known, 1));
  }

  const selection = passenger?.ancillarySelections.find(it => it.code === code);
  const price = selection && selection.pricePerItem + selection.feePerItem + selection.taxPerItem;
  const undoesRemoval = known && price !== undefined && isSameAmount(known.amount, -price);
  return withItems(
    cart,
    change,
    undoesRemoval ? countItem(items, known, -1) : [...items, newItem(change, amount)],
  );
}

/** The cart after the traveller has taken something back, be it held by the booking or added a moment ago. */
export function removeUnsavedItem(cart: ShoppingCart, change: UnsavedChange): ShoppingCart {
  const items = cart.unsavedItemsBreakdown;
  const known = findItem(items, change.code);
  if (!known) return withItems(cart, change, [...items, newItem(change, -change.amount)]);
  return withItems(cart, change, countItem(items, known, signOfAmount(known.amount) < 0 ? 1 : -1));
}

const findItem = (items: Items, code: string) => items.find(({ ssrCode }) => ssrCode === code);

const newItem = ({ code, journeyKey }: UnsavedChange, amount: number) => ({
  amount,
  count: 1,
  feeCode: code,
  ssrCode: code,
  journeyKey,
});

/** An item that is used up goes, but no other of its code: it may be another passenger's bag. */
const countItem = (items: Items, counted: ShoppingCartBreakdownItem, by: 1 | -1): Items =>
  items
    .map(item => (item === counted ? { ...item, count: item.count + by } : item))
    .filter(({ count }) => count > 0);

/** What is due is what the airline knows of, and what it does not. */
function withItems(
  cart: ShoppingCart,
  { booking, snapshot }: UnsavedChange,
  unsavedItemsBreakdown: Items,
): ShoppingCart {
  const unsavedItemsTotal = sumItems(unsavedItemsBreakdown);
  const amountDue = (booking.breakdown?.balanceDue ?? 0) + unsavedItemsTotal;
  const changed = { ...cart, unsavedItemsBreakdown, unsavedItemsTotal, amountDue };
  return refreshJourneyBreakdown(changed, booking, snapshot);
}
