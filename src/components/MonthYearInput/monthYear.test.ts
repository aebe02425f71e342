import { act, renderHook } from '@testing-library/react';

import type { BaseTextInputProps } from '../BaseTextInput';
import { cleanMonthYear, formatMonthYear, parseMonthYear } from './monthYear';
import { useMonthYearInput } from './useMonthYearInput';

test.each([
  // The typed text, the part that the field accepts, and the formatted text.
  ['1225', '1225', '12/25'],
  ['135', '135', '01/35'],
  ['1-25', '1-25', '01/25'],
  ['2345', '234', '02/34'],
  ['12/2030', '12/2030', '12/30'],
  ['122030', '122030', '12/30'],
  ['1 2030', '1 2030', '01/30'],
  [' 12 / 2030 ', '12/2030', '12/30'],
  ['12/20', '12/20', '12/20'],
  ['12/2', '12/2', '12/2'],
  ['00', '0', '0'],
  ['13/25', '13', '13'],
  ['May 25', '', ''],
  ['', '', ''],
])('of "%s", the field accepts "%s" and formats it as "%s"', (typed, taken, formatted) => {
  expect(cleanMonthYear(typed)).toBe(taken);
  expect(formatMonthYear(typed)).toBe(formatted);
});

test('only a complete month and year are parsed as a date', () => {
  expect(parseMonthYear('12/30')).toEqual(new Date(2030, 11));
  expect(['12/2', '12', '', '1225'].map(parseMonthYear)).toEqual(Array(4).fill(undefined));
});

test('the last digit is kept if the phone reports it together with the end of typing', () => {
  const { result } = renderHook(() =>
    useMonthYearInput({ onChangeDate() {}, onEndEditing() {} }, new Date(2029, 11)),
  );
  const field: BaseTextInputProps = result.current;
  act(() => {
    field.onChangeText?.('1230');
    field.onEndEditing?.('12/29'); // the text before the change, because the field was not rendered in between
  });
  expect(result.current.text).toBe('12/30');
});
