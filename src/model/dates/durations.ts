import { toUtc, type WallClock } from './wallClock';

/**
 * A span of time. If the span is negative, only its first unit that is not 0 has a minus sign: "-1.12:00:00" is minus one and a
 * half days.
 */
interface Timespan {
  days: number;
  hours: number;
  minutes: number;
  seconds?: number;
}

/** The time between two dates, in units of the calendar. If the second date is the earlier one, all units are negative or 0. */
export interface Duration extends Timespan {
  years?: number;
  months?: number;
}

/** Parses the reservation system's offsets: "00:45:00", "1.12:00:00", "-2.00:00:00". */
export function convertStringOffsetToTimespan(offset: string): Timespan {
  const unsigned = offset.replace(/^-/, '');
  const [days, clock] = unsigned.includes('.') ? unsigned.split('.') : ['0', unsigned];
  const [hours = NaN, minutes = NaN, seconds = 0] = (clock ?? '').split(':').map(Number);
  const timespan = { days: Number(days), hours, minutes, seconds };
  return unsigned === offset ? timespan : negateTimespan(timespan);
}

export function negateTimespan(timespan: Timespan): Timespan {
  const leading = (['days', 'hours', 'minutes', 'seconds'] as const).find(unit => timespan[unit]);
  return leading ? { ...timespan, [leading]: -(timespan[leading] ?? 0) } : timespan;
}

export function addTimespan(instant: Date, timespan: Partial<Duration>): Date;
export function addTimespan(clock: WallClock, timespan: Partial<Duration>): WallClock;
export function addTimespan(
  time: Date | WallClock,
  { years = 0, months = 0, days = 0, hours = 0, minutes = 0, seconds = 0 }: Partial<Duration>,
): Date | WallClock {
  const direction = (years || months || days || hours || minutes || seconds) < 0 ? -1 : 1;
  const moved = addMonths(toUtc(time), direction * Math.abs(years * 12 + months));
  const rest = [days * 86_400, hours * 3_600, minutes * 60, seconds];
  const restInSeconds = rest.reduce((sum, part) => sum + Math.abs(part), 0);
  return new Date(moved.getTime() + direction * restInSeconds * 1000);
}

/** Counts on the UTC calendar, so that daylight saving time on the device does not change the result. */
export function getDuration(start: Date, end: Date): Duration;
export function getDuration(start: WallClock, end: WallClock): Duration;
export function getDuration(start: Date | WallClock, end: Date | WallClock): Duration {
  const from = toUtc(start);
  const to = toUtc(end);
  const months = countMonths(from, to);
  const restInSeconds = (to.getTime() - addMonths(from, months).getTime()) / 1000;

  const years = whole(months / 12);
  const monthsLeft = whole(months % 12);
  const seconds = whole(restInSeconds % 60);
  return {
    ...(years && { years }),
    ...(monthsLeft && { months: monthsLeft }),
    days: whole(restInSeconds / 86_400),
    hours: whole((restInSeconds / 3_600) % 24),
    minutes: whole((restInSeconds / 60) % 60),
    ...(seconds && { seconds }),
  };
}

/** Removes the fraction, and returns 0 instead of -0. */
const whole = (value: number) => Math.trunc(value) + 0;

function countMonths(from: Date, to: Date): number {
  const years = to.getUTCFullYear() - from.getUTCFullYear();
  const months = years * 12 + to.getUTCMonth() - from.getUTCMonth();
  const reached = addMonths(from, months);
  if (from <= to) return reached > to ? months - 1 : months;
  return reached < to ? months + 1 : months;
}

/** If the month does not have this day, the result is its last day. */
function addMonths(instant: Date, months: number): Date {
  const moved = new Date(instant);
  moved.setUTCMonth(moved.getUTCMonth() + months);
  if (moved.getUTCDate() !== instant.getUTCDate()) moved.setUTCDate(0);
  return moved;
}
