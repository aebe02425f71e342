import { act, fireEvent, render, screen } from '@testing-library/react';
import { runInThisContext } from 'node:vm';

import {
  convertLocalToUtc,
  DateFormatVariant,
  getFormattedDate,
  type WallClock,
} from '@/model/dates';
import { FareAvailability } from '@/model/enumerations';
import type { CalendarFare } from '@/model/records';

import { getFareBlock, getMiddleOfFareBlock } from './calendarDays';
import { LowFareCalendar } from './LowFareCalendar';

const { Available, SoldOut } = FareAvailability;

/** In a test, `process` is a copy, which does not affect the clock. This changes the original. */
const moveDeviceTo = (zone: string) => runInThisContext(`process.env.TZ = '${zone}'`);

const march = (day: string) => convertLocalToUtc(`2030-03-${day}`);
const formatDay = (day: WallClock) => getFormattedDate(day, DateFormatVariant.ISO8601ShortDate);

const FARES: CalendarFare[] = [
  { date: march('08'), fareAvailability: SoldOut },
  { date: march('09'), loading: false },
  { date: march('10T00:30'), loading: true },
  { date: march('10T23:30'), fareAvailability: Available, lowestPrice: 1234.5 },
  { date: march('11'), loading: true },
  { date: march('12'), fareAvailability: Available, isFreeMove: true, lowestPrice: 20 },
];

// In tests, the page has no size, and a list only renders what fits. So this gives the page a width.
beforeAll(() => {
  jest.spyOn(document.documentElement, 'clientWidth', 'get').mockReturnValue(390);
});

describe.each(['America/Vancouver', 'Europe/Paris', 'Asia/Tokyo'])('on a phone in %s', zone => {
  const zoneOfThisMachine = Intl.DateTimeFormat().resolvedOptions().timeZone;
  beforeAll(() => moveDeviceTo(zone));
  afterAll(() => moveDeviceTo(zoneOfThisMachine));

  test('the calendar shows the days of the departure airport, and one more at each end that cannot be selected', async () => {
    const onDatePress = jest.fn();
    render(
      <LowFareCalendar
        lowFares={FARES}
        initialDate={march('08')}
        minDate={march('08T23:50')}
        maxDate={march('12T00:10')}
        onDatePress={onDatePress}
      />,
    );
    const days = screen.getAllByRole('radio');
    expect(
      days.map(day => [
        day.getAttribute('aria-label'),
        day.getAttribute('aria-disabled') !== 'true',
      ]),
    ).toEqual([
      ['Thursday March 7', false],
      ['Friday March 8, Sold out', true],
      ['Saturday March 9', true],
      ['Sunday March 10, From $1,234.50', true],
      ['Monday March 11, Loading', false],
      ['Tuesday March 12, Free move', true],
      ['Wednesday March 13', false],
    ]);
    await act(async () => days.forEach(day => fireEvent.click(day)));
    expect(onDatePress.mock.calls.map(([day]) => formatDay(day))).toEqual([
      '2030-03-08',
      '2030-03-09',
      '2030-03-10',
      '2030-03-12',
    ]);
  });
});

test('if a pressed day cannot be selected, the calendar scrolls back to the selected one', async () => {
  render(
    <LowFareCalendar
      lowFares={[]}
      selectedDate={march('08')}
      initialDate={march('08')}
      minDate={march('02')}
      maxDate={march('28')}
      onDatePress={() => {}}
    />,
  );
  const findPlaceAfter = async (pressed: RegExp) => {
    await act(async () => fireEvent.click(screen.getByRole('radio', { name: pressed })));
    return screen.getByRole('radiogroup').firstElementChild?.scrollLeft;
  };
  const placeOfShown = await findPlaceAfter(/March 8/);
  expect(placeOfShown).toBeGreaterThan(0);
  expect(await findPlaceAfter(/March 12/)).toBe(placeOfShown);
});

test.each([
  ['04', '02'],
  ['05', '08'],
  ['11', '08'],
  ['12', '15'],
  ['18', '15'],
  ['19', '22'],
  ['28', '28'],
])('the fare of March %s is requested together with those around March %s', (day, middle) => {
  const limits = { minDate: march('02'), maxDate: march('28') };
  const block = getFareBlock(march(day), march('15'));
  expect(formatDay(getMiddleOfFareBlock(block, march('15'), limits))).toBe(`2030-03-${middle}`);
});
