/*
 * Checks when the message about a passenger without a choice of seats appears, and how often. Each
 * case plays a course of screen states on fake timers, then counts the calls that open the modal.
 */
import { act, renderHook } from '@testing-library/react';

import { makeSeatMapUnit, makeSeatSelection } from '../../../../tests/support/seats';
import { SeatSelectionModal } from './seatSelectionModal';
import { useSeatNotice } from './useSeatNotice';

const selection = makeSeatSelection({
  travellers: [{ ssrs: ['WCHR'] }, {}],
  units: [makeSeatMapUnit({ designator: '9A' }), makeSeatMapUnit({ designator: '9B' })],
});
const assigned = { selection, isNothingInFront: true };
/**
 * The flight stays the same, so only the change of passenger can cancel or reset the message.
 */
const free = { ...assigned, selection: { ...selection, passengerKey: 'P-2' } };
const covered = { ...assigned, isNothingInFront: false };

/** The states of the screen, one after the other, and how long each lasts. */
type Course = (readonly [typeof assigned, milliseconds: number])[];

test.each<[string, Course, number]>([
  ['only after a second', [[assigned, 900]], 0],
  [
    'only once, and not again after it is closed',
    [
      [assigned, 1100],
      [covered, 50],
      [assigned, 5000],
    ],
    1,
  ],
  [
    'not if the next passenger is selected before that',
    [
      [assigned, 900],
      [free, 5000],
    ],
    0,
  ],
  [
    'not above another modal',
    [
      [assigned, 900],
      [covered, 5000],
    ],
    0,
  ],
  [
    'a second after another modal is closed',
    [
      [covered, 5000],
      [assigned, 1100],
    ],
    1,
  ],
  [
    'again when the passenger is selected again',
    [
      [assigned, 1100],
      [free, 50],
      [assigned, 1100],
    ],
    2,
  ],
])('the message that a passenger cannot choose a seat appears %s', (_when, course, times) => {
  jest.useFakeTimers();
  // One mock serves all renders. The hook's effect depends on this function, so a new one per
  // render would restart the pause.
  const setModal = jest.fn();
  const { rerender } = renderHook(
    (state: typeof assigned) => useSeatNotice(state.selection, state.isNothingInFront, setModal),
    { initialProps: course[0]?.[0] ?? assigned },
  );
  // The first rerender repeats the initial state and leaves the running timer alone. In the last
  // case the message appears at 1000 ms, `free` resets it, and another 1000 ms bring the second
  // call.
  for (const [state, milliseconds] of course) {
    rerender(state);
    act(() => jest.advanceTimersByTime(milliseconds));
  }
  expect(setModal.mock.calls).toEqual(Array(times).fill([SeatSelectionModal.PassengerSSR]));
  jest.useRealTimers();
});
