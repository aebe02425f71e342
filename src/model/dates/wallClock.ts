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
 * What a station's clock shows, held in the UTC fields of a date. Show it, compare it with another clock of the same
 * station, but never with now: a real instant is a `Date`, and neither type can stand for the other.
 */
export type WallClock = Pick<Date, UtcFields> & { readonly [shownByAStation]: true };

/** A day, or a day and a time, without an offset. Some services write fractions of a second, which no clock shows. */
const TEXT_WITHOUT_OFFSET = /^(\d{4}-\d\d-\d\d)(?:[T ](\d\d:\d\d(?::\d\d)?)(?:\.\d+)?)?$/;

/** The instant that a text spells when its time is UTC unless it says otherwise. */
export function parseAsUtc(text: string): Date {
  const [, day, time = '00:00'] = TEXT_WITHOUT_OFFSET.exec(text) ?? [];
  return new Date(day ? `${day}T${time}Z` : text);
}

/**
 * How far two texts of a station's clock are apart. Not a number, and so neither more nor less than any other, when one of
 * them is not known.
 */
export const getDifferenceMs = (one = '', other = ''): number =>
  Math.abs(parseAsUtc(one).getTime() - parseAsUtc(other).getTime());

/**
 * The clock that a station's date-time text spells, wherever the device is. A real instant, or now when there is no
 * value, becomes what the device's own clock shows then.
 */
export function convertLocalToUtc(value: string | Date = clock.now()): WallClock {
  if (typeof value === 'string') {
    if (TEXT_WITHOUT_OFFSET.test(value)) return fromUtc(parseAsUtc(value));
    return convertLocalToUtc(new Date(value));
  }
  // An offset is told in whole minutes, and had seconds until 1947 in some places.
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

/** The clock that shows the UTC time of an instant. */
export function fromUtc(instant: Date): WallClock {
  return instant as Date & WallClock;
}

/** For arithmetic: the instant at which a clock in UTC shows the same. An instant stands for itself. */
export function toUtc(time: WallClock | Date): Date {
  return time as Date;
}
