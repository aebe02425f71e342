import type { BookingSnapshot } from '../bookings/bookingSnapshot';
import type { Booking } from '../records/booking';
import type { BookingJourney } from '../records/bookingJourney';

/**
 * A journey and the saved journey that it corresponds to. Without `journey`, the saved one was cancelled. Without
 * `committedJourney`, the journey was added.
 */
export interface JourneyPair {
  journey?: BookingJourney;
  committedJourney?: BookingJourney;
}

/** Pairs the journeys by their order, which a flight change does not alter. A cancelled journey is paired with none. */
export function pairJourneys(
  { journeys }: Booking,
  { committedSnapshot, cancelledJourneyKeys = [] }: BookingSnapshot,
): JourneyPair[] {
  const left = [...journeys];
  const pairs = committedSnapshot.journeys.map((committedJourney): JourneyPair => {
    const isCancelled = cancelledJourneyKeys.includes(committedJourney.journeyKey ?? '');
    return { committedJourney, journey: isCancelled ? undefined : left.shift() };
  });
  return [...pairs, ...left.map(journey => ({ journey }))];
}
