import { act, render, screen, waitFor } from '@testing-library/react';
import { useState } from 'react';

import { Button, WindowView } from '@/components';

import { CartSummary } from './CartSummary';

test.each([
  [1234.5, false, 'Total', '1,234.50 CAD'],
  [-42.5, false, 'Credit total (taxes incl.)', '42.50 CAD'],
  [-42.5, true, 'Total refund (taxes incl.)', '42.50 CAD'],
  [0.3 - 0.1 - 0.2, false, 'Total', '0.00 CAD'], // slightly less than 0
])(
  'a total of %d (refunded to the card: %s) is shown as "%s" with %s',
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

test('a choice counts even if the button is pressed before the choice is rendered', async () => {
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

test('if the button is tapped fast, one tap counts every half second', () => {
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
