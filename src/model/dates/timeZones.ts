import type { TimeZone } from '../records/station';
import { convertLocalToUtc, fromUtc, parseAsUtc, toUtc, type WallClock } from './wallClock';

/**
 * The instant at which the clocks of a time zone show `localTime`. By default, this is the time that the device's clock shows
 * now.
 */
export function convertToTimeZone(timeZone: TimeZone, localTime?: string | WallClock): Date {
  const clock = typeof localTime === 'object' ? localTime : convertLocalToUtc(localTime);
  const instantWith = (offsetMinutes: number) =>
    new Date(toUtc(clock).getTime() - offsetMinutes * 60_000);
  return instantWith(getOffsetMinutes(timeZone, instantWith));
}

/** The time that the clocks of a time zone show at an instant. */
export function getClockAt(timeZone: TimeZone, instant: Date): WallClock {
  const offsetMinutes = getOffsetMinutes(timeZone, () => instant);
  return fromUtc(new Date(instant.getTime() + offsetMinutes * 60_000));
}

/**
 * The offset of a time zone at an instant. A local time cannot be converted without the offset, but the offset depends on the
 * result. So this tries each period of the time zone, such as summer time, with its own offset. The first period that contains the
 * result counts.
 */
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
