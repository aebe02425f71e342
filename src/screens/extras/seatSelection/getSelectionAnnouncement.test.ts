/*
 * Checks the exact words announced after a seat is tapped or cleared. Each case builds a
 * selection, applies one choice with the real selection functions, and compares the text for the
 * states before and after it.
 */
import { ChargeType } from '@/model/enumerations';
import { clearSeat, type SeatSelection, selectSeat } from '@/model/seats';

import { makeSeatMapUnit, makeSeatSelection } from '../../../../tests/support/seats';
import { getSelectionAnnouncement } from './getSelectionAnnouncement';

/** `seats` are the passengers' saved seats, which were free of charge. */
const make = (...seats: (string | undefined)[]) =>
  makeSeatSelection({
    travellers: seats.map(seat => ({ seat, savedSeat: seat, paid: 0 })),
    units: ['1A', '1B', '2A'].map(designator => makeSeatMapUnit({ designator })),
    prices: { 1: [{ type: ChargeType.ServiceCharge, amount: 10 }] },
  });

const tap = (seat: string) => (before: SeatSelection) => selectSeat(before, seat).selection;
const clear = (passengerKey: string) => (before: SeatSelection) =>
  clearSeat(before, passengerKey).selection;

/**
 * P-1 moves from 1A to 2A, then P-2 takes the vacated 1A. Setting `passengerKey` by hand makes the
 * second tap count for P-2. Clearing P-1 later puts both back, so a single choice moves two
 * passengers.
 */
const movedUp = tap('1A')({ ...tap('2A')(make('1A', '1B')), passengerKey: 'P-2' });

interface Choice {
  before: SeatSelection;
  choose: (before: SeatSelection) => SeatSelection;
  /**
   * Negative for a credit: with -25, a seat for 10 leaves -15, announced as a credit of 15.00.
   */
  flightChangeSeatsTotal?: number;
  told: string;
}

test.each<[string, Choice]>([
  [
    'the new seat, the total and the next passenger',
    {
      before: make(undefined, undefined),
      choose: tap('2A'),
      told: 'P-1 Reed 2A. Total (taxes incl.) 10.00. P-2 Reed, Passenger selected',
    },
  ],
  [
    'the passenger whose seat was pressed',
    { before: make(undefined, '1B'), choose: tap('1B'), told: 'P-2 Reed, Passenger selected' },
  ],
  [
    'all passengers who have moved',
    {
      before: movedUp,
      choose: clear('P-1'),
      told: 'P-1 Reed 1A. P-2 Reed 1B. Total (taxes incl.) 0.00. P-1 Reed, Passenger selected',
    },
  ],
  [
    'the rest of a credit',
    {
      before: make(undefined),
      choose: tap('2A'),
      flightChangeSeatsTotal: -25,
      told: 'P-1 Reed 2A. Credit total (taxes incl.) 15.00',
    },
  ],
  ['nothing if the seat stays the same', { before: make('1A'), choose: tap('1A'), told: '' }],
])(
  'after a choice, the screen reader announces %s',
  (_what, { before, choose, flightChangeSeatsTotal, told }) => {
    // Both arguments must stem from the same `before` object, because moved passengers are
    // recognised by object identity.
    expect(getSelectionAnnouncement(before, choose(before), flightChangeSeatsTotal)).toBe(told);
  },
);
