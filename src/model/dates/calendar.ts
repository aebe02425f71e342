import { toUtc, type WallClock } from './wallClock';

/** Moves a date on the device's calendar. The time of day stays the same, even if the clocks change in between. */
export function addDaysToDate(date: Date, days: number): Date {
  const moved = new Date(date);
  moved.setDate(moved.getDate() + days);
  return moved;
}

/** The number of midnights between two station times. Negative if `to` is the earlier one. */
export function countDaysBetween(from: WallClock, to: WallClock): number {
  const dayNumber = (clock: WallClock) => Math.floor(toUtc(clock).getTime() / 86_400_000);
  return dayNumber(to) - dayNumber(from);
}

/** "07/27" is the first of July 2027 on the device's calendar. */
export function parseDateFromMMYY(text: string, separator: string): Date {
  const [month = NaN, year = NaN] = text.split(separator).map(Number);
  return new Date(2000 + (year || 0), Number.isNaN(month) ? 0 : month - 1);
}
