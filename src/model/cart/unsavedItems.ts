import { isSameAmount } from '../amounts/compareAmounts';
import { getBalanceDue } from '../bookings/balanceDue';
import type { BookingSnapshot } from '../bookings/bookingSnapshot';
import type { Booking } from '../records/booking';
import type { ShoppingCart, ShoppingCartBreakdownItem } from '../records/shoppingCart';
import { refreshJourneyBreakdown, sumItems } from './cart';

interface UnsavedChange {
  booking: Booking;
  snapshot: BookingSnapshot;
  /** The code of the service, or of the fee for a carry-on bag. */
  code: string;
  /** The price of one item. */
  amount: number;
  journeyKey: string;
}

/** The cart after the traveller has added an item on the screen. The item is sent to the airline when they confirm. */
export const addUnsavedItem = (cart: ShoppingCart, change: UnsavedChange): ShoppingCart =>
  changeItems(cart, change, false);

/** The cart after the traveller has removed an item on the screen. The item may already be in the session's booking. */
export const removeUnsavedItem = (cart: ShoppingCart, change: UnsavedChange): ShoppingCart =>
  changeItems(cart, change, true);

/**
 * A change that reverses an earlier one lowers the count of its item. Any other change raises the count of an equal item, or adds
 * a new one.
 */
function changeItems(cart: ShoppingCart, change: UnsavedChange, isRemoval: boolean): ShoppingCart {
  const { booking, snapshot, code, amount, journeyKey } = change;
  const items = cart.unsavedItemsBreakdown;
  const alike = items.filter(
    item =>
      item.ssrCode === code &&
      item.journeyKey === journeyKey &&
      isSameAmount(Math.abs(item.amount), amount),
  );
  const undone = alike.find(item => item.isRemoval !== isRemoval);
  const counted = undone ?? alike[0];
  const added: ShoppingCartBreakdownItem = {
    amount: isRemoval ? 0 - amount : amount,
    count: 1,
    feeCode: code,
    ssrCode: code,
    journeyKey,
    isRemoval,
  };
  const unsavedItemsBreakdown = counted
    ? items
        .map(item => (item === counted ? { ...item, count: item.count + (undone ? -1 : 1) } : item))
        .filter(({ count }) => count > 0)
    : [...items, added];

  // The booking's balance does not include the unsaved items.
  const amountDue = getBalanceDue(booking) + sumItems(unsavedItemsBreakdown);
  const changed = { ...cart, unsavedItemsBreakdown, amountDue };
  return refreshJourneyBreakdown(changed, booking, snapshot);
}
