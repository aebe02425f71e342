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

/** A flight counts as past an hour after its departure, so that a late one stays where travellers look for it. */
export function isDeparturePast(departure: Date | undefined, now = clock.now()): boolean {
  return departure !== undefined && now.getTime() - departure.getTime() > PAST_AFTER_MILLISECONDS;
}

/** The seconds left, and the midnights at the place of departure until then. Both are negative afterwards. */
export function getTimeUntilDeparture(
  trip: UserTrip | undefined,
  now = clock.now(),
): [seconds: number, days: number] {
  if (!trip) return [0, 0];
  const seconds = Math.trunc((trip.utcDeparture.getTime() - now.getTime()) / 1000);
  return [seconds, countDaysUntil(trip.departure, trip.originTimeZone, now)];
}

/** The midnights until a station's clock shows the time. Without its time zone, the device's clock has to do. */
export function countDaysUntil(
  stationTime: string,
  timeZone: TimeZone | undefined,
  now = clock.now(),
): number {
  const today = timeZone ? getClockAt(timeZone, now) : convertLocalToUtc(now);
  return countDaysBetween(today, convertLocalToUtc(stationTime));
}
