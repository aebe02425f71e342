import { clock } from '@/platform/clock';

declare const shownByAStation: unique symbol;

type UtcFields =
  | 'getUTCFullYear'
  | 'getUTCMonth'
  | 'getUTCDate'
  | 'getUTCDay'
  | 'getUTCHours'
  | 'getUTCMinutes'
  | 'getUTCSeconds'
  | 'getUTCMilliseconds';

/**
 * The time that a station's clock shows, stored in the UTC fields of a date. It can be shown, and compared with another time of the
 * same station, but not with the current time. The current time is an instant, for which the type is `Date`. The compiler rejects
 * one type in place of the other.
 */
export type WallClock = Pick<Date, UtcFields> & { readonly [shownByAStation]: true };

/** A day, or a day and a time, without an offset. Fractions of a second, which some services write, are ignored. */
const TEXT_WITHOUT_OFFSET = /^(\d{4}-\d\d-\d\d)(?:[T ](\d\d:\d\d(?::\d\d)?)(?:\.\d+)?)?$/;

/** Parses a date as an instant. If the text has no offset, its time is UTC. */
export function parseAsUtc(text: string): Date {
  const [, day, time = '00:00'] = TEXT_WITHOUT_OFFSET.exec(text) ?? [];
  return new Date(day ? `${day}T${time}Z` : text);
}

/** The difference between two station times. NaN if one of them is unknown, so that every comparison with the result is false. */
export const getDifferenceMs = (one = '', other = ''): number =>
  Math.abs(parseAsUtc(one).getTime() - parseAsUtc(other).getTime());

/**
 * Parses a station time, independent of the device's time zone. An instant, or a text with an offset, is converted to the time
 * that the device's clock shows then. The default is the current instant.
 */
export function convertLocalToUtc(value: string | Date = clock.now()): WallClock {
  if (typeof value === 'string') {
    if (TEXT_WITHOUT_OFFSET.test(value)) return fromUtc(parseAsUtc(value));
    return convertLocalToUtc(new Date(value));
  }
  // The fields are copied one by one. The device's offset is only available in full minutes, but in the past some places had
  // offsets with seconds.
  const shown = new Date(0);
  shown.setUTCFullYear(value.getFullYear(), value.getMonth(), value.getDate());
  shown.setUTCHours(
    value.getHours(),
    value.getMinutes(),
    value.getSeconds(),
    value.getMilliseconds(),
  );
  return fromUtc(shown);
}

/** Takes the UTC time of an instant as a station time. */
export function fromUtc(instant: Date): WallClock {
  return instant as Date & WallClock;
}

/** For calculations: takes a station time as if it were UTC. An instant is returned unchanged. */
export function toUtc(time: WallClock | Date): Date {
  return time as Date;
}
