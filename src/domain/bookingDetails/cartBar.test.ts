import { getCart } from '@/model/cart';
import { ShoppingCartType } from '@/model/enumerations';

import {
  makeBooking,
  makeJourney,
  makePassenger,
  makePassengerFee,
  makeSegment,
} from '../../../tests/support/bookings';
import { getCartBar } from './cartBar';

/** The bar after the traveller has chosen seats at these prices. */
function showBar(seatPrices: readonly number[], balanceDue: number) {
  const fees = seatPrices.map((amount, index) =>
    makePassengerFee({
      code: 'SET',
      flightReference: 'flight',
      isConfirming: true,
      serviceCharges: [{ amount, code: `SET${index}` }],
    }),
  );
  const booking = makeBooking({
    currencyCode: 'CAD',
    journeys: [makeJourney({ segments: [makeSegment({ flightReference: 'flight' })] })],
    passengers: [makePassenger({ fees })],
    breakdown: { balanceDue, totalPoints: 0, journeys: {} },
  });
  const cart = getCart({
    booking,
    snapshot: { committedSnapshot: booking },
    shoppingCartType: ShoppingCartType.BookingManagement,
  });
  const { isVisible, currencyCode, totalAmount } = getCartBar(booking, cart);
  return isVisible ? `${currencyCode} ${totalAmount}` : undefined;
}

test.each([
  ['a new seat', [20], 20, 'CAD 20'],
  ['a new seat beside a free one', [20, 0], 20, 'CAD 20'],
  ['a new seat that a credit has paid', [20], 0, 'CAD 0'],
  ['a free seat', [0], 0, undefined],
  ['a free seat beside one that a credit has paid', [0, 20], 0, undefined],
  ['an old debt', [], 20, undefined],
])('the amount in the cart bar for %s', (_what, seatPrices, balanceDue, expected) => {
  expect(showBar(seatPrices, balanceDue)).toBe(expected);
});
