import { convertLocalToUtc, fromUtc, readInUtc, toUtc, type WallClock } from '../dates/wallClock';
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
export function isDeparturePast(departure: Date | undefined, now = new Date()): boolean {
  return departure !== undefined && now.getTime() - departure.getTime() > PAST_AFTER_MILLISECONDS;
}

/** The seconds left, and the midnights at the place of departure until then. Both are negative afterwards. */
export function getTimeUntilDeparture(
  trip: UserTrip | undefined,
  now = new Date(),
): [seconds: number, days: number] {
  if (!trip) return [0, 0];
  const seconds = Math.trunc((trip.utcDeparture.getTime() - now.getTime()) / 1000);
  const today = dayNumber(clockAt(trip.originTimeZone, now));
  return [seconds, dayNumber(convertLocalToUtc(trip.departure)) - today];
}

const dayNumber = (clock: WallClock) => Math.floor(toUtc(clock).getTime() / 86_400_000);

/** What the clocks of a time zone show; without one, the device's clock has to do. */
function clockAt(timeZone: TimeZone | undefined, instant: Date): WallClock {
  if (!timeZone) return convertLocalToUtc(instant);
  const inForce = timeZone.timeZoneVariations.find(
    ({ startUtc, endUtc }) =>
      instant >= readInUtc(startUtc) && (!endUtc || instant < readInUtc(endUtc)),
  );
  const offsetMinutes = inForce?.variation ?? timeZone.standardVariation;
  return fromUtc(new Date(instant.getTime() + offsetMinutes * 60_000));
}
