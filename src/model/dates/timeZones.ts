import type { TimeZone } from '../records/station';
import { convertLocalToUtc, fromUtc, parseAsUtc, toUtc, type WallClock } from './wallClock';

/**
 * The real instant at which a station's clock shows a time. Without a time, the station is taken to show what the
 * device shows now.
 */
export function convertToTimeZone(timeZone: TimeZone, localTime?: string | WallClock): Date {
  const clock = typeof localTime === 'object' ? localTime : convertLocalToUtc(localTime);
  const instantWith = (offsetMinutes: number) =>
    new Date(toUtc(clock).getTime() - offsetMinutes * 60_000);
  return instantWith(getOffsetMinutes(timeZone, instantWith));
}

/** What the clocks of a time zone show at a real instant. */
export function getClockAt(timeZone: TimeZone, instant: Date): WallClock {
  const offsetMinutes = getOffsetMinutes(timeZone, () => instant);
  return fromUtc(new Date(instant.getTime() + offsetMinutes * 60_000));
}

/** The instant may itself depend on the offset: then the first period that contains it with its own offset counts. */
function getOffsetMinutes(
  { timeZoneVariations, standardVariation }: TimeZone,
  instantWith: (offsetMinutes: number) => Date,
): number {
  const inForce = timeZoneVariations.find(({ startUtc, endUtc, variation }) => {
    const instant = instantWith(variation);
    return instant >= parseAsUtc(startUtc) && (!endUtc || instant < parseAsUtc(endUtc));
  });
  return inForce?.variation ?? standardVariation;
}
