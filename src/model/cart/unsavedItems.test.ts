import { makeBooking } from '../../../tests/support/bookings';
import { ShoppingCartType } from '../enumerations/charges';
import { getCart } from './cart';
import { addUnsavedItem, removeUnsavedItem } from './unsavedItems';

const booking = makeBooking({ breakdown: { balanceDue: 30, totalPoints: 0, journeys: {} } });
const snapshot = { committedSnapshot: makeBooking() };

test.each<[string, number[], number[][], number]>([
  ['the same bag for two', [50, 50], [[50, 2]], 130],
  ['a bag for two, and taken back for one', [50, 50, -50], [[50, 1]], 80],
  ['a bag that is taken back again', [50, -50], [], 30],
  ['held bags given back', [-50, -50], [[-50, 2]], -70],
  ['a held bag given back, and kept after all', [-50, 50], [], 30],
  ['bags at two prices, and the first taken back', [50, 60, -50], [[60, 1]], 90],
])('%s', (_choice, amounts, items, due) => {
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
  expect(empty.unsavedItemsBreakdown).toEqual([]);
});
