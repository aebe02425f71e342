import type { TimeZone } from '../records/station';
import { convertLocalToUtc, readInUtc, toUtc, type WallClock } from './wallClock';

/**
 * The real instant at which a station's clock shows a time. Without a time, the station is taken to show what the
 * device shows now.
 */
export function convertToTimeZone(timeZone: TimeZone, localTime?: string | WallClock): Date {
  const clock = typeof localTime === 'object' ? localTime : convertLocalToUtc(localTime);
  const instantWith = (offsetMinutes: number) =>
    new Date(toUtc(clock).getTime() - offsetMinutes * 60_000);

  const inForce = timeZone.timeZoneVariations.find(({ startUtc, endUtc, variation }) => {
    const instant = instantWith(variation);
    return instant >= readInUtc(startUtc) && (!endUtc || instant < readInUtc(endUtc));
  });
  return instantWith(inForce?.variation ?? timeZone.standardVariation);
}
