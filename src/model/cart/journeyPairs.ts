import type { BookingSnapshot } from '../bookings/bookingSnapshot';
import type { Booking } from '../records/booking';
import type { BookingJourney } from '../records/bookingJourney';

/** A journey and the one in whose place it stands. Either may be missing: one is cancelled, or one is added. */
export interface JourneyPair {
  journey?: BookingJourney;
  committedJourney?: BookingJourney;
}

/** Journeys keep their order when flights change, so they are paired by place. Nothing takes a cancelled one's place. */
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
