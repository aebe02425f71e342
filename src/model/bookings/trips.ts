import { clock } from '@/platform/clock';

import { countDaysBetween } from '../dates/calendar';
import { getClockAt } from '../dates/timeZones';
import { convertLocalToUtc } from '../dates/wallClock';
import type { TimeZone } from '../records/station';
import type { UserTrip } from '../records/trip';

export function isSameTrip(first: UserTrip, second: UserTrip): boolean {
  return (
    first.journeyKey === second.journeyKey &&
    first.booking.recordLocator === second.booking.recordLocator
  );
}

const PAST_AFTER_MILLISECONDS = 3_600_000;

/** A flight counts as past an hour after its departure, so that a late flight stays among the upcoming ones. */
export function isDeparturePast(departure: Date | undefined, now = clock.now()): boolean {
  return departure !== undefined && now.getTime() - departure.getTime() > PAST_AFTER_MILLISECONDS;
}

/**
 * The seconds until the departure, and the number of midnights until then in the station's local time. After the departure, the
 * seconds are negative, and from the next day on the days are, too.
 */
export function getTimeUntilDeparture(
  trip: UserTrip | undefined,
  now = clock.now(),
): [seconds: number, days: number] {
  if (!trip) return [0, 0];
  const seconds = Math.trunc((trip.utcDeparture.getTime() - now.getTime()) / 1000);
  return [seconds, countDaysUntil(trip.departure, trip.originTimeZone, now)];
}

/**
 * The number of midnights until `stationTime`. If the station's time zone is unknown, the device's local time is used for today.
 */
export function countDaysUntil(
  stationTime: string,
  timeZone: TimeZone | undefined,
  now = clock.now(),
): number {
  const today = timeZone ? getClockAt(timeZone, now) : convertLocalToUtc(now);
  return countDaysBetween(today, convertLocalToUtc(stationTime));
}
