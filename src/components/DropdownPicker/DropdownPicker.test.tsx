import { fireEvent, render, screen } from '@testing-library/react';

import { WindowView } from '../Overlay';
import { DropdownPicker } from './DropdownPicker';

let mockSystem = 'ios';
jest.mock('@/platform/operatingSystem', () => ({
  get operatingSystem() {
    return mockSystem;
  },
}));

const dropdownPickerList = [
  { label: 'Work', value: 10 },
  { label: 'Home', value: 20 },
];

const onValueChange = jest.fn();
beforeEach(() => onValueChange.mockReset());

const show = (selectedPickerItem?: number) =>
  render(
    <DropdownPicker
      placeholder="Kind"
      {...{ dropdownPickerList, onValueChange, selectedPickerItem }}
    />,
    { wrapper: WindowView },
  );
const turnTo = (label: string) => {
  const picker = screen.getByRole('combobox');
  const index = dropdownPickerList.findIndex(item => item.label === label);
  fireEvent.change(picker, { target: { value: String(index) } });
};
const pressBackdrop = () => fireEvent.click(screen.getByRole('dialog').previousElementSibling!);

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
  ['Cancel chooses nothing', 10, () => (turnTo('Home'), press('Cancel')), []],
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
  act();
  expect(onValueChange.mock.calls.flat()).toEqual(reported);
  expect(screen.queryByRole('dialog')).toBeNull();
});

const press = (text: string) => fireEvent.click(screen.getByText(text));

test('on Android, the first item can be chosen if nothing was chosen before', () => {
  mockSystem = 'android';
  show();
  expect(screen.getByRole<HTMLSelectElement>('combobox').selectedOptions[0]?.text).toBe('Kind');
  turnTo('Work');
  expect(onValueChange).toHaveBeenCalledWith(10);
});
