import { convertLocalToUtc, type Duration, getDuration, parseAsUtc } from '@/model/dates';
import type { BookingDesignator, UserTrip } from '@/model/records';

import { getInstant } from '../bookings/stationTimes';
import { getExpectedTimes, type LegUpdate } from '../flights/legUpdate';

type Leg = LegUpdate & { designator?: BookingDesignator };

/** The scheduled times, which the cards call "estimated", and the latest ones, which they call "actual". */
export function getCardTimes(
  trip: Pick<UserTrip, 'departure' | 'arrival'>,
  legs: readonly LegUpdate[],
) {
  const times = getExpectedTimes(trip, legs);
  return {
    departureTimeEstimated: convertLocalToUtc(times.scheduledDeparture),
    departureTimeActual: convertLocalToUtc(times.departure),
    arrivalTimeEstimated: convertLocalToUtc(times.scheduledArrival),
    arrivalTimeActual: convertLocalToUtc(times.arrival),
  };
}

/**
 * If the traveller misses a flight because the one before it is late, returns the planned duration: the new arrival is unknown.
 */
export function getTripDuration(trip: UserTrip, legs: readonly Leg[]): Duration {
  const isAnyMissed = legs.some((leg, index) => isConnectionMissed(leg, legs[index + 1]));
  const { departure, arrival } = isAnyMissed ? trip : getExpectedTimes(trip, legs);
  return getDuration(
    getInstant(departure, trip.originTimeZone),
    getInstant(arrival, trip.destinationTimeZone),
  );
}

/** Compares local times, because both are times at the station between the flights. */
function isConnectionMissed(leg: Leg, next: Leg | undefined): boolean {
  const planned = { departure: '', arrival: '' };
  const { arrival } = getExpectedTimes({ ...planned, ...leg.designator }, [leg]);
  const { departure } = getExpectedTimes({ ...planned, ...next?.designator }, next ? [next] : []);
  return arrival !== '' && departure !== '' && parseAsUtc(departure) < parseAsUtc(arrival);
}
