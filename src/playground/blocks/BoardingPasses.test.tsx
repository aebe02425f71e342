/*
 * Renders the boarding pass block and checks the accessibility labels of its two cards.
 */
import { render, screen } from '@testing-library/react';

import { BoardingPasses } from './BoardingPasses';

test('the card of a boarding pass shows when and where to board, and where the flight goes', () => {
  render(<BoardingPasses />);
  const facts = screen.getAllByLabelText(/^(Departs|Arrives|Boarding|Gate|Seat) /);
  expect(facts.slice(0, 5).map(fact => fact.getAttribute('aria-label'))).toEqual([
    'Departs Boston 5:20pm. Original departing time: 3:20pm.',
    'Arrives Toronto Island 6:55pm',
    'Boarding 4:50pm',
    'Gate B22',
    'Seat 12A',
  ]);
  // The first card supplies indexes 0 to 4, so index 7 is the third label of the second, cancelled
  // card.
  expect(facts[7]?.getAttribute('aria-label')).toBe('Boarding Cancelled');
});
