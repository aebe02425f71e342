import { DAY, getOffsetMinutes, MINUTE, serializeTime } from './time';

interface Period {
  from: string;
  to: string;
  minutes: number;
}

/** The standard offset of the time zone, and its periods of daylight saving time from last year to next year. */
export function getTimeZonePeriods(timeZoneCode: string, now: Date) {
  const offsetAt = (time: number) => getOffsetMinutes(timeZoneCode, new Date(time));
  const year = now.getUTCFullYear();
  const standard = Math.min(offsetAt(Date.UTC(year, 0)), offsetAt(Date.UTC(year, 6)));
  const end = Date.UTC(year + 2, 0);

  const periods: Period[] = [];
  let from = Date.UTC(year - 1, 0);
  for (let day = from + DAY; day <= end; day += DAY) {
    const minutes = offsetAt(from);
    if (offsetAt(day) === minutes && day < end) continue;
    const to = offsetAt(day) === minutes ? end : getClockChange(offsetAt, day - DAY, day);
    if (minutes !== standard) {
      periods.push({
        from: serializeTime(new Date(from)),
        to: serializeTime(new Date(to)),
        minutes,
      });
    }
    from = to;
  }
  return { standard, periods };
}

/** Finds the minute in which the offset changes between two times. It must change exactly once. */
function getClockChange(offsetAt: (time: number) => number, before: number, after: number): number {
  const changed = offsetAt(after);
  while (after - before > MINUTE) {
    const middle = before + Math.floor((after - before) / (2 * MINUTE)) * MINUTE;
    if (offsetAt(middle) === changed) after = middle;
    else before = middle;
  }
  return after;
}
