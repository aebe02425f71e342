import {
  EXIT_ROW,
  makeSeatMapUnit,
  makeSeatSelection,
  type SeatTraveller,
} from '../../../tests/support/seats';
import { SeatAvailability } from '../enumerations/seats';
import { refreshSeatSelection } from './refreshSeatSelection';
import { checkIfSeatChanged } from './seatRecords';
import type { SeatSelection } from './seatSelection';
import { clearSeat, selectSeat, updateSelectedSeats } from './selectSeat';

const units = ['1A', '1B', '2A', '2B', '3A', '3B'].map(designator =>
  makeSeatMapUnit({ designator }),
);
const exitSeat = makeSeatMapUnit({ designator: '9A', properties: EXIT_ROW });
const takenSeat = makeSeatMapUnit({ designator: '9B', availability: SeatAvailability.Reserved });

const make = (travellers: readonly SeatTraveller[], passengerKeys?: readonly string[]) =>
  makeSeatSelection({ travellers, passengerKeys, units: [...units, exitSeat, takenSeat] });

/** The current passenger, and the selected seat of each passenger. */
const summarize = ({ passengerKey, records }: SeatSelection) =>
  [passengerKey, ...(records.F ?? []).map(it => it.selectedUnitKey ?? '-')].join(' ');

/** Presses one seat after the other, and accepts the conditions for seats in exit rows. */
const tap = (start: SeatSelection, ...seats: string[]) =>
  seats.reduce((earlier, seat) => {
    const { selection, exitRowSeat } = selectSeat(earlier, seat);
    return exitRowSeat?.isEligible ? updateSelectedSeats(selection, seat) : selection;
  }, start);

test("each press selects a seat for the next passenger, and a press on a companion's seat changes to the companion", () => {
  const start = make([{}, { ssrs: ['WCHR'], seat: '1B' }, {}]);
  expect(summarize(start)).toBe('P-1 - 1B -');
  const seated = tap(start, '2A');
  expect(summarize(seated)).toBe('P-3 2A 1B -');
  expect(seated.records.F?.[1]).toBe(start.records.F?.[1]); // unchanged, so it is not drawn again
  expect(summarize(tap(seated, '2B'))).toBe('P-3 2A 1B 2B');
  expect(summarize(tap(seated, '2B', '2B'))).toBe('P-3 2A 1B -');
  expect(summarize(tap(seated, '2A', '3A'))).toBe('P-3 3A 1B -');
  // The airline assigns the second passenger's seat, so the traveller cannot choose one.
  expect(summarize(tap(seated, '1B', '3A'))).toBe('P-2 2A 1B -');
});

test('a saved seat can only be exchanged', () => {
  const start = make([{ seat: '1A', savedSeat: '1A', paid: 0 }]);
  expect(tap(start, '1A')).toBe(start);
  const moved = tap(start, '2A');
  expect(checkIfSeatChanged(moved.records)).toBe(true);
  expect(tap(moved, '2A', '9B')).toBe(moved);
  const back = clearSeat(moved, 'P-1').selection;
  expect(summarize(back)).toBe('P-1 1A');
  expect(checkIfSeatChanged(back.records)).toBe(false);
});

test('a passenger whose seat is not being chosen keeps it', () => {
  const start = make([{}, { seat: '1A', savedSeat: '1A' }], ['P-1']);
  expect(tap(start, '1A')).toBe(start);
});

test.each<[string, SeatTraveller, boolean]>([
  ['an adult', {}, true],
  ['a child', { typeCode: 'CHD' }, false],
  ['an adult with an infant', { hasInfant: true }, false],
  ['a passenger who does not understand the crew', { ssrs: ['LANG'] }, false],
])('whether %s may choose a seat in an exit row', (_passenger, traveller, isEligible) => {
  const start = make([traveller]);
  const { selection, exitRowSeat } = selectSeat(start, '9A');
  expect(selection).toBe(start);
  expect(exitRowSeat).toEqual({ unitKey: '9A', isEligible });
});

test('clearing a seat returns the passenger to their earlier one, or leaves them without a seat', () => {
  const clear = (selection: SeatSelection, passengerKey: string) =>
    summarize(clearSeat(selection, passengerKey).selection);
  expect(clear(tap(make([{}, {}]), '2A'), 'P-1')).toBe('P-1 - -');

  const notSaved = make([
    { seat: '1A', bought: 5 },
    { seat: '1B', bought: 5 },
  ]);
  expect(clear(notSaved, 'P-2')).toBe('P-2 1A -');
  const moved = tap(notSaved, '3A');
  expect(clear(moved, 'P-1')).toBe('P-1 1A 1B');
  const followed = tap(moved, '1B', '1A');
  expect(clear(followed, 'P-1')).toBe('P-1 - 1A');

  const saved = make([
    { seat: '1A', savedSeat: '1A' },
    { seat: '1B', savedSeat: '1B' },
  ]);
  const exchanged = { ...tap(saved, '2A'), passengerKey: 'P-2' };
  expect(clear(tap(exchanged, '1A'), 'P-1')).toBe('P-1 1A 1B');

  const onSecondVisit = make([{ seat: '2A', bought: 5, savedSeat: '1A', paid: 5 }]);
  expect(clear(onSecondVisit, 'P-1')).toBe('P-1 1A');
  expect(clear(tap(onSecondVisit, '3A'), 'P-1')).toBe('P-1 2A');
});

const first = { seat: '1A', savedSeat: '1A', paid: 5 };
const second = { seat: '1B', savedSeat: '1B', paid: 5 };
const third = { seat: '2A', savedSeat: '2A', paid: 5 };
const withoutSeat = { ...first, seat: undefined };

test.each<[string, string[], SeatTraveller[], string]>([
  ['nothing else has changed', ['2B', '1B', '3B'], [first, second, third], '2B 3B 2A'],
  ['one of the chosen seats is taken', ['3A', '1B', '3B'], [first, second, third], '1A 3B 2A'],
  [
    'the old seat was given up, and the chosen one is taken',
    ['3A'],
    [withoutSeat, second, third],
    '1A 1B 2A',
  ],
  [
    'the chosen seat is taken, and a companion has the old one',
    ['3A', '1B', '1A'],
    [withoutSeat, { ...second, seat: '1A' }, third],
    '- 1A 2A',
  ],
  [
    'one passenger cannot move, so the companions cannot move either',
    ['3A', '1B', '1A', '2A', '1B'],
    [first, second, third],
    '1A 1B 2A',
  ],
  [
    'an exchange of seats is half done',
    ['2B', '1B', '1A', '2B', '1B'],
    [withoutSeat, { ...second, seat: '1A' }, third],
    '1B 1A 2A',
  ],
  [
    'the airline now assigns the seat',
    ['2B'],
    [{ ...first, ssrs: ['WCHR'] }, second, third],
    '1A 1B 2A',
  ],
  [
    'the passenger is now barred from exit rows',
    ['9A'],
    [{ ...first, ssrs: ['LANG'] }, second, third],
    '1A 1B 2A',
  ],
])('choices are kept as far as possible when %s', (_case, taps, travellers, expected) => {
  const chosen = tap(make([first, second, third]), ...taps);
  const newest = makeSeatSelection({
    travellers,
    units: [...units, exitSeat].map(unit =>
      unit.designator === '3A' ? { ...unit, availability: SeatAvailability.Reserved } : unit,
    ),
  });
  expect(summarize(refreshSeatSelection(chosen, newest))).toBe(
    `${chosen.passengerKey} ${expected}`,
  );
});

test('a cleared seat stays cleared, unless it has been saved', () => {
  const notSaved = make([{ seat: '1A', bought: 5 }]);
  const cleared = clearSeat(notSaved, 'P-1').selection;
  expect(summarize(refreshSeatSelection(cleared, notSaved))).toBe('P-1 -');
  expect(summarize(refreshSeatSelection(cleared, make([first])))).toBe('P-1 1A');
});
