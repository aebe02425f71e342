import { act, renderHook } from '@testing-library/react';

import { makeSeatMapUnit, makeSeatSelection } from '../../../../tests/support/seats';
import { SeatSelectionModal } from './seatSelectionModal';
import { useSeatNotice } from './useSeatNotice';

const selection = makeSeatSelection({
  travellers: [{ ssrs: ['WCHR'] }, {}],
  units: [makeSeatMapUnit({ designator: '9A' }), makeSeatMapUnit({ designator: '9B' })],
});
const assigned = { selection, isNothingInFront: true };
const free = { ...assigned, selection: { ...selection, passengerKey: 'P-2' } };
const covered = { ...assigned, isNothingInFront: false };

/** Each state lasts so long. */
type Course = (readonly [typeof assigned, milliseconds: number])[];

test.each<[string, Course, number]>([
  ['once, after a moment', [[assigned, 900]], 0],
  [
    'once, and not again when it is closed',
    [
      [assigned, 1100],
      [covered, 50],
      [assigned, 5000],
    ],
    1,
  ],
  [
    'not to somebody whose turn came meanwhile',
    [
      [assigned, 900],
      [free, 5000],
    ],
    0,
  ],
  [
    'not above a running sale, but after it',
    [
      [assigned, 900],
      [covered, 5000],
    ],
    0,
  ],
  [
    'after what had covered the map',
    [
      [covered, 5000],
      [assigned, 1100],
    ],
    1,
  ],
  [
    'again at their next turn',
    [
      [assigned, 1100],
      [free, 50],
      [assigned, 1100],
    ],
    2,
  ],
])('who has no choice of seats hears it %s', (_when, course, times) => {
  jest.useFakeTimers();
  const setModal = jest.fn();
  const { rerender } = renderHook(
    (state: typeof assigned) => useSeatNotice(state.selection, state.isNothingInFront, setModal),
    { initialProps: course[0]?.[0] ?? assigned },
  );
  for (const [state, milliseconds] of course) {
    rerender(state);
    act(() => jest.advanceTimersByTime(milliseconds));
  }
  expect(setModal.mock.calls).toEqual(Array(times).fill([SeatSelectionModal.PassengerSSR]));
  jest.useRealTimers();
});
