/*
 * Renders the seat and bag cards and finds them by their accessible name, which joins the card's
 * title and lines with commas. This checks the state handling of each card and the label built by
 * `CustomizeCard` together.
 */
import { fireEvent, render, screen } from '@testing-library/react';

import { CustomizationState, SeatProperty, SeatType } from '@/model/enumerations';
import type { PassengerBagCounts, ShownSeat } from '@/model/records';

import { CustomizeBagCard } from './CustomizeBagCard';
import { CustomizeSeatCard } from './CustomizeSeatCard';

const { Default, Disabled, BundleAvailable, Upgraded } = CustomizationState;

/**
 * Has all three parts of a seat name; the cases add the state.
 */
const WINDOW = {
  seatType: SeatType.BrevanClassicAmplo,
  seatProperty: SeatProperty.Window,
  unitDesignator: '3A',
};

// The empty list leaves only the title. In the last case, the second seat has just a number, and
// each seat is followed by its own upgrade line.
test.each<[ShownSeat[], string]>([
  [[], 'Seat'],
  [[{ ...WINDOW, state: Default }], 'Seat, BrevanClassic Amplo seat: 3A (Window)'],
  [
    [
      { ...WINDOW, state: BundleAvailable },
      { unitDesignator: '12B', state: BundleAvailable },
    ],
    'Seat, BrevanClassic Amplo seat: 3A (Window), Seat upgrade added, 12B, Seat upgrade added',
  ],
])('seats %j are read out as "%s"', (seatSelection, name) => {
  // A string name has to match the whole label, so extra or missing lines fail the test.
  render(<CustomizeSeatCard seatSelection={seatSelection} onPress={jest.fn()} />);
  screen.getByRole('button', { name });
});

// The second case is `Disabled` and still expects a press to arrive, since the card has to remain
// pressable to explain itself.
test.each<[PassengerBagCounts, string]>([
  [{ checkedBags: 0, carryOnBag: 0, state: Default }, 'No carry-on, No checked bags'],
  [{ checkedBags: 2, carryOnBag: 1, state: Disabled }, '1 carry-on, 2 checked bags'],
  [{ checkedBags: 1, carryOnBag: 1, state: Upgraded }, '1 carry-on, 1 checked bag added'],
  [{ checkedBags: 2, carryOnBag: 1, state: BundleAvailable }, '1 carry-on, 2 checked bags added'],
])('bags %j are read out as "%s", and can always be pressed', (bags, name) => {
  const onPress = jest.fn();
  render(<CustomizeBagCard {...bags} onPress={onPress} />);
  fireEvent.click(screen.getByRole('button', { name: `Bags, 1 personal item, ${name}` }));
  expect(onPress).toHaveBeenCalledTimes(1);
});
