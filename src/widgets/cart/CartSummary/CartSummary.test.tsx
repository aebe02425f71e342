import { act, render, screen, waitFor } from '@testing-library/react';
import { useState } from 'react';

import { Button, WindowView } from '@/components';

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

test('a choice counts, though the button was pressed before it could be drawn', async () => {
  const sell = jest.fn();
  const Bags = () => {
    const [count, setCount] = useState(0);
    return (
      <>
        <Button text="Add" onPress={() => setCount(1)} />
        <CartSummary
          totalTitle="Total"
          totalPrice={count}
          buttonTitle="Confirm"
          onButtonTap={() => sell(count)}
        />
      </>
    );
  };
  render(<Bags />, { wrapper: WindowView });
  act(() => ['Add', 'Confirm'].forEach(name => screen.getByRole('button', { name }).click()));
  await waitFor(() => expect(sell.mock.calls).toEqual([[1]]));
});

test('of fast taps on the button, one counts every half second', () => {
  jest.useFakeTimers();
  const sell = jest.fn();
  const bar = (
    <CartSummary totalTitle="Total" totalPrice={0} buttonTitle="Done" onButtonTap={sell} />
  );
  render(bar, { wrapper: WindowView });
  const counts = [0, 300, 300, 300, 300].map(pauseMs => {
    jest.advanceTimersByTime(pauseMs);
    act(() => screen.getByRole('button', { name: 'Done' }).click());
    jest.advanceTimersByTime(0);
    return sell.mock.calls.length;
  });
  jest.useRealTimers();
  expect(counts).toEqual([1, 1, 2, 2, 3]);
});
