import {
  addTimespan,
  convertStringOffsetToTimespan,
  getDuration,
  negateTimespan,
} from './durations';

const now = new Date('2030-03-01T12:00:00Z');
const readAndAdd = (offset: string) =>
  addTimespan(now, convertStringOffsetToTimespan(offset)).toISOString().slice(0, 19);

test.each([
  ['00:45:00', '2030-03-01T12:45:00'],
  ['1.12:00:01', '2030-03-03T00:00:01'],
  ['-2.00:00:00', '2030-02-27T12:00:00'],
  ['-1.12:00:00', '2030-02-28T00:00:00'],
  ['-00:45:00', '2030-03-01T11:15:00'],
])('the offset "%s" leads to %s', (offset, reached) => {
  expect(readAndAdd(offset)).toBe(reached);
});

test('a negated span has its sign on the first unit that is not 0, and no unit becomes -0', () => {
  const quarter = { days: 0, hours: 0, minutes: 45, seconds: 0 };
  expect(negateTimespan(quarter)).toEqual({ ...quarter, minutes: -45 });
  expect(negateTimespan({ days: 1, hours: 2, minutes: 0 })).toEqual({
    days: -1,
    hours: 2,
    minutes: 0,
  });
  expect(convertStringOffsetToTimespan('-00:45:00')).toEqual({ ...quarter, minutes: -45 });
});

const time = (text: string) => new Date(`${text}Z`);

test.each([
  ['2024-06-05T10:00:00', '2024-06-05T10:00:00', { days: 0, hours: 0, minutes: 0 }],
  ['2024-06-05T10:00:00', '2024-06-05T11:25:30', { days: 0, hours: 1, minutes: 25, seconds: 30 }],
  ['2024-03-09T12:00:00', '2024-03-10T12:00:00', { days: 1, hours: 0, minutes: 0 }],
  ['2023-12-31T23:00:00', '2024-02-29T22:00:00', { months: 1, days: 28, hours: 23, minutes: 0 }],
  [
    '2023-01-31T00:00:00',
    '2024-02-29T00:00:00',
    { years: 1, months: 1, days: 0, hours: 0, minutes: 0 },
  ],
  ['2024-06-05T10:00:00', '2024-06-04T08:30:00', { days: -1, hours: -1, minutes: -30 }],
])('the duration from %s to %s is counted on the calendar', (start, end, expected) => {
  const duration = getDuration(time(start), time(end));
  expect(duration).toEqual(expected);
  expect(addTimespan(time(start), duration)).toEqual(time(end));
});
