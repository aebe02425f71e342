import { toUtc, type WallClock } from './wallClock';

/** Moves the day on the device's calendar and keeps the time of day, also when the clocks change in between. */
export function addDaysToDate(date: Date, days: number): Date {
  const moved = new Date(date);
  moved.setDate(moved.getDate() + days);
  return moved;
}

/** How many midnights lie between two station clocks; below 0 when the second comes first. */
export function countDaysBetween(from: WallClock, to: WallClock): number {
  const dayNumber = (clock: WallClock) => Math.floor(toUtc(clock).getTime() / 86_400_000);
  return dayNumber(to) - dayNumber(from);
}

/** "07/27" is the first of July 2027 on the device's calendar. */
export function parseDateFromMMYY(text: string, separator: string): Date {
  const [month = NaN, year = NaN] = text.split(separator).map(Number);
  return new Date(2000 + (year || 0), Number.isNaN(month) ? 0 : month - 1);
}
