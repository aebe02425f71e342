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
