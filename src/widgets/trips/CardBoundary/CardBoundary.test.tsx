/*
 * Checks that CardBoundary contains the error of a card, offers a refresh, and recovers when it
 * gets new data.
 */
import { fireEvent, render, screen } from '@testing-library/react';

import { CardBoundary } from './CardBoundary';

interface CardData {
  time: Date;
}

/**
 * Throws a RangeError for an invalid date, which is how the test breaks the card.
 */
const Card = ({ cardData }: { cardData: CardData }) => cardData.time.toISOString();

test('a card that cannot be rendered offers a refresh, and is rendered again with new data', () => {
  // React reports caught render errors on the console, which would clutter the output.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const onRefresh = jest.fn();
  const show = (cardData: CardData) => (
    <>
      The screen
      <CardBoundary cardData={cardData} onRefresh={onRefresh}>
        <Card cardData={cardData} />
      </CardBoundary>
    </>
  );
  const { container, rerender } = render(show({ time: new Date('--:--') }));
  expect(container.textContent).toMatch(/^The screen/);
  fireEvent.click(screen.getByRole('button', { name: 'Tap to refresh' }));
  expect(onRefresh).toHaveBeenCalledTimes(1);

  rerender(show({ time: new Date('2030-05-02') }));
  expect(container.textContent).toBe('The screen2030-05-02T00:00:00.000Z');
});
