import { convertLocalToUtc } from '@/model/dates';
import type { UserTrip } from '@/model/records';

import { getExpectedTimes, type LegNews } from '../flights/legNews';

/** By the timetable, which the cards call "estimated", and as they are now. */
export function getCardTimes(
  trip: Pick<UserTrip, 'departure' | 'arrival'>,
  legs: readonly LegNews[],
) {
  const times = getExpectedTimes(trip, legs);
  return {
    departureTimeEstimated: convertLocalToUtc(times.scheduledDeparture),
    departureTimeActual: convertLocalToUtc(times.departure),
    arrivalTimeEstimated: convertLocalToUtc(times.scheduledArrival),
    arrivalTimeActual: convertLocalToUtc(times.arrival),
  };
}
