import { render, screen } from '@testing-library/react';

import { WindowView } from '@/components';

import { CartSummary } from './CartSummary';

test.each([
  [1234.5, false, 'Total', '1,234.50 CAD'],
  [-42.5, false, 'Credit total (taxes incl.)', '42.50 CAD'],
  [-42.5, true, 'Total refund (taxes incl.)', '42.50 CAD'],
  [0.3 - 0.1 - 0.2, false, 'Total', '0.00 CAD'], // a little less than nothing
])(
  'a total of %d (back to the card: %s) is the "%s" of %s',
  (totalPrice, isRefund, title, price) => {
    render(
      <CartSummary
        totalTitle="Total"
        totalPrice={totalPrice}
        currencyCode="CAD"
        isCreditCardRefund={isRefund}
        buttonTitle="Pay"
        onButtonTap={() => {}}
      />,
      { wrapper: WindowView },
    );
    expect(screen.getByText(title).nextSibling?.textContent).toBe(price);
  },
);
