import { addTimespan, countDaysBetween, getStartOfDay, type WallClock } from '@/model/dates';
import { NUMBER_OF_LOW_FARE_RESULTS } from '@/model/limits';
import type { CalendarFare } from '@/model/records';

export interface SelectableDays {
  minDate: WallClock;
  maxDate: WallClock;
}

/** Returns all selectable days, and one more at each end, which shows that the calendar ends there. */
export function getCalendarDays({ minDate, maxDate }: SelectableDays): WallClock[] {
  const firstDay = getStartOfDay(minDate);
  const count = countDaysBetween(minDate, maxDate) + 3;
  return Array.from({ length: count }, (_, place) => addTimespan(firstDay, { days: place - 1 }));
}

export const isSelectableDay = (day: WallClock, { minDate, maxDate }: SelectableDays): boolean =>
  countDaysBetween(minDate, day) >= 0 && countDaysBetween(day, maxDate) >= 0;

/**
 * The airline returns the fares of seven days at a time. Block 0 is the seven days around `initialDate`, and earlier blocks have
 * negative numbers.
 */
export function getFareBlock(day: WallClock, initialDate: WallClock): number {
  const daysBefore = Math.floor(NUMBER_OF_LOW_FARE_RESULTS / 2);
  return Math.floor((countDaysBetween(initialDate, day) + daysBefore) / NUMBER_OF_LOW_FARE_RESULTS);
}

/** The day for which to request the fares of a block: its middle, or the nearest selectable day. */
export function getMiddleOfFareBlock(
  block: number,
  initialDate: WallClock,
  { minDate, maxDate }: SelectableDays,
): WallClock {
  const middle = addTimespan(initialDate, { days: block * NUMBER_OF_LOW_FARE_RESULTS });
  if (countDaysBetween(minDate, middle) < 0) return minDate;
  return countDaysBetween(middle, maxDate) < 0 ? maxDate : middle;
}

/** If a day has several entries, one that is not loading takes precedence. */
export function findFare(fares: readonly CalendarFare[], day: WallClock): CalendarFare | undefined {
  const ofThisDay = fares.filter(({ date }) => countDaysBetween(date, day) === 0);
  return ofThisDay.find(({ loading }) => !loading) ?? ofThisDay[0];
}
