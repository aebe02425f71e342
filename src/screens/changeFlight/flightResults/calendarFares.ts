import { addTimespan, countDaysBetween, type WallClock } from '@/model/dates';
import { NUMBER_OF_LOW_FARE_RESULTS } from '@/model/limits';
import type { CalendarFare } from '@/model/records';

const isOnDay =
  (date: WallClock) =>
  (fare: CalendarFare): boolean =>
    countDaysBetween(fare.date, date) === 0;

/** News replace only the days that they tell of. */
export const replaceFares = (
  known: readonly CalendarFare[],
  newFares: readonly CalendarFare[],
): CalendarFare[] => [...known.filter(({ date }) => !newFares.some(isOnDay(date))), ...newFares];

/** Whatever is known of a day shows also while it is asked for again. */
export function listCalendarFares(
  known: readonly CalendarFare[],
  loadingDates: readonly WallClock[],
): CalendarFare[] {
  const loading = loadingDates
    .flatMap(getDaysAround)
    .map((date): CalendarFare => ({ date, loading: true }));
  return replaceFares(loading, known);
}

function getDaysAround(date: WallClock): WallClock[] {
  const daysBefore = Math.floor(NUMBER_OF_LOW_FARE_RESULTS / 2);
  return Array.from({ length: NUMBER_OF_LOW_FARE_RESULTS }, (_, place) =>
    addTimespan(date, { days: place - daysBefore }),
  );
}
