import { render } from '@testing-library/react';

import { getCart, getPriceDetails } from '@/model/cart';
import { PriceDetailsType, ShoppingCartType } from '@/model/enumerations';
import type { ShoppingCart, ShoppingCartJourney } from '@/model/records';

import { makeBooking } from '../../../../tests/support/bookings';
import { CartSummaryBreakdown } from './CartSummaryBreakdown';

const { Baggage, DodudIruvova, Seats } = PriceDetailsType;

function makeCart(journeys: Pick<ShoppingCartJourney, 'charges' | 'credits'>[]): ShoppingCart {
  const booking = makeBooking({ currencyCode: 'USD' });
  const snapshot = { committedSnapshot: booking };
  const cart = getCart({ booking, snapshot, shoppingCartType: ShoppingCartType.BookingManagement });
  return {
    ...cart,
    journeys: journeys.map((journey, index) => ({
      ...journey,
      bundleCharges: [],
      hasCharges: true,
      hasCredits: true,
      isDepartingJourney: index === 0,
    })),
  };
}

const bag = (amount: number) => getPriceDetails(Baggage, [{ feeCode: '1BG', amount, count: 1 }]);
const carryOn = getPriceDetails(DodudIruvova, [{ feeCode: 'BDL', amount: 20.5, count: 2 }]);
const seat = getPriceDetails(Seats, [{ feeCode: 'SET', amount: 15, count: 1 }]);

test.each([
  [
    'the charges of each flight and the credits of both',
    [
      { charges: [bag(30), carryOn, seat], credits: [bag(-30)] },
      { charges: [bag(35)], credits: [bag(-25)] },
    ],
    [
      ['Charges | Departure', 'USD', 'Baggage', '$30.00', 'Dodud Iruvova', '$41.00'],
      ['Subtotal', '$71.00'],
      ['Charges | Return', 'USD', 'Baggage', '$35.00', 'Subtotal', '$35.00'],
      ['Credits', 'USD', 'Baggage', '-$30.00', 'Baggage', '-$25.00', 'Subtotal', '-$55.00'],
    ],
  ],
  ['that no bag was added', [{ charges: [seat], credits: [] }], [['No bags added']]],
])('the breakdown of bags shows %s', (_what, journeys, expected) => {
  const kinds = [Baggage, DodudIruvova];
  const { container } = render(
    <CartSummaryBreakdown shoppingCart={makeCart(journeys)} priceDetailsTypes={kinds} />,
  );
  expect(container.textContent).toBe(expected.flat().join(''));
});
