/*
 * Tests the picker through what a user does: turn or push the wheel, press a button, or tap beside
 * the sheet. The iPhone cases are rows of a table, each with the item chosen at first, a sequence
 * of gestures and the exact values reported. Every row must also end with the sheet closed. The
 * Android test works on the field directly, without a sheet. Each test sets the mocked operating
 * system before it renders.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';

import { WindowView } from '../Overlay';
import { DropdownPicker } from './DropdownPicker';

/**
 * The name must begin with `mock`: Jest moves `jest.mock` above the imports and rejects factories
 * that use other outside variables.
 */
let mockSystem = 'ios';
jest.mock('@/platform/operatingSystem', () => ({
  // A getter reads the variable at each access. A plain property would read it while the imports
  // run, before it has a value, and could not follow later changes.
  get operatingSystem() {
    return mockSystem;
  },
}));

const dropdownPickerList = [
  { label: 'Work', value: 10 },
  { label: 'Home', value: 20 },
];

const onValueChange = jest.fn();
beforeEach(() => {
  jest.useFakeTimers();
  onValueChange.mockReset();
});

const show = (selectedPickerItem?: number) =>
  render(
    <DropdownPicker
      placeholder="Kind"
      {...{ dropdownPickerList, onValueChange, selectedPickerItem }}
    />,
    { wrapper: WindowView },
  );
// A sheet that closes is hidden, but its wheel can still turn.
const findWheel = () => screen.getByRole('combobox', { hidden: true });
/**
 * The options have positions as their values. Turning to "Home" therefore sends "1", which the
 * picker translates to the value 20.
 */
const turnTo = (label: string) => {
  const picker = findWheel();
  const index = dropdownPickerList.findIndex(item => item.label === label);
  fireEvent.change(picker, { target: { value: String(index) } });
};
/**
 * The default distance of 0 is a touch without movement, while `push` moves the finger from 500 to
 * 600. At the end, `touches` is empty because no finger is left on the wheel.
 */
const touch = (distance = 0) => {
  const start = [{ identifier: 0, pageY: 500 }];
  const end = [{ identifier: 0, pageY: 500 + distance }];
  fireEvent.touchStart(findWheel(), { changedTouches: start, touches: start });
  fireEvent.touchEnd(findWheel(), { changedTouches: end, touches: [] });
};
/** Pushes the wheel, which then turns until `turnTo` stops it. */
const push = () => touch(100);
/**
 * Relies on the backdrop being the element directly before the dialog.
 */
const pressBackdrop = () => fireEvent.click(screen.getByRole('dialog').previousElementSibling!);

// The last entry of a row lists the values of all calls in order. `[10, 20]` means that Done
// reported 10 and the wheel, stopping later, reported 20; `[]` means that there was no call.
test.each([
  [
    'Done on an untouched wheel chooses the item that it shows',
    undefined,
    () => press('Done'),
    [10],
  ],
  [
    'Done chooses the item to which the wheel was turned',
    10,
    () => (turnTo('Home'), press('Done')),
    [20],
  ],
  [
    'Done on a turning wheel chooses the item at which it stops',
    10,
    () => (push(), press('Done'), turnTo('Home')),
    [20],
  ],
  [
    'Done also chooses the item of a wheel that stops while the sheet closes',
    10,
    () => (press('Done'), turnTo('Home')),
    [10, 20],
  ],
  [
    'Done does not wait for a wheel that was only touched',
    10,
    () => (touch(), press('Done')),
    [10],
  ],
  [
    'Done waits only 3 seconds for a pushed wheel that reports nothing',
    10,
    () => (push(), press('Done'), act(() => jest.advanceTimersByTime(3000))),
    [10],
  ],
  [
    'if a finger stops the wheel after Done, only the next Done chooses an item',
    10,
    () => (push(), press('Done'), touch(), turnTo('Home'), press('Done')),
    [20],
  ],
  ['Cancel chooses nothing', 10, () => (turnTo('Home'), press('Cancel')), []],
  [
    'Cancel on a turning wheel chooses nothing, even after Done',
    10,
    () => (push(), press('Done'), press('Cancel'), turnTo('Home')),
    [],
  ],
  [
    'a tap beside an untouched wheel chooses nothing if nothing was chosen',
    undefined,
    pressBackdrop,
    [],
  ],
  [
    'a tap beside the wheel chooses the item to which it was turned',
    10,
    () => (turnTo('Home'), pressBackdrop()),
    [20],
  ],
])('on an iPhone, %s', (_what, selected, act, reported) => {
  mockSystem = 'ios';
  show(selected);
  fireEvent.click(screen.getByRole('button', { name: /^Kind/ }));
  // Runs the gestures of the row. The parameter hides the imported `act` inside this callback, but
  // the functions in the table still use the import.
  act();
  expect(onValueChange.mock.calls.flat()).toEqual(reported);
  expect(screen.queryByRole('dialog')).toBeNull();
});

/**
 * The functions in the table can use this although it is defined below them, because they run only
 * after the whole module was evaluated.
 */
const press = (text: string) => fireEvent.click(screen.getByText(text));

test('on Android, the first item can be chosen if nothing was chosen before', () => {
  mockSystem = 'android';
  show();
  // The placeholder is selected at first, so turning to "Work" is a real change.
  expect(screen.getByRole<HTMLSelectElement>('combobox').selectedOptions[0]?.text).toBe('Kind');
  turnTo('Work');
  expect(onValueChange).toHaveBeenCalledWith(10);
});
