import { formatMonthYear, parseMonthYear, cleanMonthYear } from './monthYear';

test.each([
  // As typed, what the field takes of it, and what it becomes in the end.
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
])('the month "%s" is taken as "%s" and ends as "%s"', (typed, taken, formatted) => {
  expect(cleanMonthYear(typed)).toBe(taken);
  expect(formatMonthYear(typed)).toBe(formatted);
});

test('only a complete month and year make a date', () => {
  expect(parseMonthYear('12/30')).toEqual(new Date(2030, 11));
  expect(['12/2', '12', '', '1225'].map(parseMonthYear)).toEqual(Array(4).fill(undefined));
});
