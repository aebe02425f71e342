import { TIME_ZONES } from '../data/timeZones';

export const MINUTE = 60_000;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

const formatters = new Map<string, Intl.DateTimeFormat>();

/** By how many minutes the time zone is ahead of UTC at this moment. */
export function getOffsetMinutes(timeZoneCode: string, at: Date): number {
  let formatter = formatters.get(timeZoneCode);
  if (!formatter) {
    const timeZone = TIME_ZONES[timeZoneCode];
    if (!timeZone) throw new Error(`data/timeZones.ts has no zone "${timeZoneCode}"`);
    formatter = new Intl.DateTimeFormat('en', { timeZone, timeZoneName: 'longOffset' });
    formatters.set(timeZoneCode, formatter);
  }
  const [, sign, hours, minutes] = /GMT([+-])(\d\d):(\d\d)/.exec(formatter.format(at)) ?? [];
  return sign ? Number(`${sign}1`) * (Number(hours) * 60 + Number(minutes)) : 0;
}

/** Writes a time like the airline: without a time zone, as in "2030-05-02T09:15:00". */
export function serializeTime(date: Date): string {
  return date.toISOString().slice(0, 19);
}

export function getWallClockTime(timeZoneCode: string, at: Date): string {
  return serializeTime(new Date(at.getTime() + getOffsetMinutes(timeZoneCode, at) * MINUTE));
}

/** Adds days to the date of a local time. Adding hours instead would go wrong when the clocks change. */
export function addDays(wallClock: string, days: number): string {
  return serializeTime(new Date(Date.parse(wallClock.slice(0, 10)) + days * DAY)).slice(0, 10);
}

export function getInstant(timeZoneCode: string, wallClock: string): Date {
  const fields = Date.parse(`${wallClock}Z`);
  // The first offset may be wrong if the clocks change within a few hours. The second one is correct.
  const near = fields - getOffsetMinutes(timeZoneCode, new Date(fields)) * MINUTE;
  return new Date(fields - getOffsetMinutes(timeZoneCode, new Date(near)) * MINUTE);
}

export interface Clock {
  now(): Date;
  set(now: Date): void;
}

/** Starts a clock at the given time. It runs at normal speed. */
export function startClock(start: Date = new Date()): Clock {
  let ahead = start.getTime() - Date.now();
  return {
    now: () => new Date(Date.now() + ahead),
    set: now => {
      ahead = now.getTime() - Date.now();
    },
  };
}
