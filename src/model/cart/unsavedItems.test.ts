/*
 * Replays a series of additions and removals on a cart, then compares the listed items and the
 * amount due. Each step works on the cart that the previous step returned.
 */
import { makeBooking } from '../../../tests/support/bookings';
import { ShoppingCartType } from '../enumerations/charges';
import { getCart } from './cart';
import { addUnsavedItem, removeUnsavedItem } from './unsavedItems';

const booking = makeBooking({ breakdown: { balanceDue: 30, totalPoints: 0, journeys: {} } });
const snapshot = { committedSnapshot: makeBooking() };

// Positive amounts add a bag and negative ones remove it. Expected items are pairs of amount and
// count. The balance of 30 is the starting point, so two added bags at 50 give 130 and two removed
// ones give -70.
test.each<[string, number[], number[][], number]>([
  ['two equal bags are added', [50, 50], [[50, 2]], 130],
  ['two equal bags are added, and one is removed again', [50, 50, -50], [[50, 1]], 80],
  ['an added bag is removed again', [50, -50], [], 30],
  ['two bags in the booking are removed', [-50, -50], [[-50, 2]], -70],
  ['a bag in the booking is removed, and added again', [-50, 50], [], 30],
  ['bags are added at two prices, and the first is removed again', [50, 60, -50], [[60, 1]], 90],
])('the cart lists the changes, and what is due, when %s', (_choice, amounts, items, due) => {
  const empty = getCart({
    booking,
    snapshot,
    shoppingCartType: ShoppingCartType.BookingManagement,
  });
  const cart = amounts.reduce((shown, amount) => {
    const change = { booking, snapshot, code: '1BAG', journeyKey: 'J', amount: Math.abs(amount) };
    return amount > 0 ? addUnsavedItem(shown, change) : removeUnsavedItem(shown, change);
  }, empty);
  expect(cart.unsavedItemsBreakdown.map(({ amount, count }) => [amount, count])).toEqual(items);
  expect(cart.amountDue).toBe(due);
  // Fails if a step adds to the list of the cart it was given instead of returning a new one.
  expect(empty.unsavedItemsBreakdown).toEqual([]);
});
