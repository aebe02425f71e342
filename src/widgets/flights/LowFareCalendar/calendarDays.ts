import { addTimespan, countMidnights, getStartOfDay, type WallClock } from '@/model/dates';
import { NUMBER_OF_LOW_FARE_RESULTS } from '@/model/limits';
import type { CalendarFare } from '@/model/records';

export interface DaysToChoose {
  minDate: WallClock;
  maxDate: WallClock;
}

/** Every day that can be chosen, and one more at each end, which shows that the calendar ends there. */
export function getCalendarDays({ minDate, maxDate }: DaysToChoose): WallClock[] {
  const firstDay = getStartOfDay(minDate);
  const count = countMidnights(minDate, maxDate) + 3;
  return Array.from({ length: count }, (_, place) => addTimespan(firstDay, { days: place - 1 }));
}

export const isDayToChoose = (day: WallClock, { minDate, maxDate }: DaysToChoose): boolean =>
  countMidnights(minDate, day) >= 0 && countMidnights(day, maxDate) >= 0;

/** The airline tells the fares of seven days at a time. Counted from the seven around the first day shown, which are 0. */
export function getBlockOf(day: WallClock, initialDate: WallClock): number {
  const daysBefore = Math.floor(NUMBER_OF_LOW_FARE_RESULTS / 2);
  return Math.floor((countMidnights(initialDate, day) + daysBefore) / NUMBER_OF_LOW_FARE_RESULTS);
}

/** The day to ask about for the fares of a whole block. */
export function getMiddleOfBlock(
  block: number,
  initialDate: WallClock,
  { minDate, maxDate }: DaysToChoose,
): WallClock {
  const middle = addTimespan(initialDate, { days: block * NUMBER_OF_LOW_FARE_RESULTS });
  if (countMidnights(minDate, middle) < 0) return minDate;
  return countMidnights(middle, maxDate) < 0 ? maxDate : middle;
}

/** What is known of a day goes before word that it is being asked for again. */
export function findFare(fares: readonly CalendarFare[], day: WallClock): CalendarFare | undefined {
  const ofThisDay = fares.filter(({ date }) => countMidnights(date, day) === 0);
  return ofThisDay.find(({ loading }) => !loading) ?? ofThisDay[0];
}
