import { addTimespan, countDaysBetween, type WallClock } from '@/model/dates';
import { NUMBER_OF_LOW_FARE_RESULTS } from '@/model/limits';
import type { CalendarFare } from '@/model/records';

const isOnDay =
  (date: WallClock) =>
  (fare: CalendarFare): boolean =>
    countDaysBetween(fare.date, date) === 0;

/** Replaces the fares of the days in `newFares`, and keeps those of all other days. */
export const replaceFares = (
  known: readonly CalendarFare[],
  newFares: readonly CalendarFare[],
): CalendarFare[] => [...known.filter(({ date }) => !newFares.some(isOnDay(date))), ...newFares];

/** A known fare stays visible while it is loaded again. Other days that are being loaded are marked as loading. */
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
