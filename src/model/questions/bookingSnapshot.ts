import type { Booking } from '../records/booking';
import type { BookingJourney } from '../records/bookingJourney';

/** A booking as it stood when the traveller began to change it. */
export interface BookingSnapshot {
  /** As the airline last saved it. */
  committedSnapshot: Booking;
  /** With its new flights, while flights are being changed. */
  changeFlightSnapshot?: Booking;
  /** Of journeys that the traveller has given up since, and that no other flights replace. */
  cancelledJourneyKeys?: readonly string[];
}

/** Of a booking that has just been retrieved or saved. */
export const takeSnapshot = (booking: Booking) => ({
  committedSnapshot: booking,
  changeFlightSnapshot: booking,
});

function isChangingFlight(booking: Booking, snapshot: BookingSnapshot): boolean {
  const committedKeys = getJourneyKeys(snapshot.committedSnapshot);
  if (committedKeys.length === 0) return false;
  return getJourneyKeys(booking).some(key => !committedKeys.includes(key));
}

const getJourneyKeys = ({ journeys }: Booking) =>
  journeys.flatMap(({ journeyKey }) => journeyKey ?? []);

/** The journey as it was before the traveller added anything to it. */
export function getJourneyFromSnapshot(
  booking: Booking,
  snapshot: BookingSnapshot,
  journeyKey: string | undefined,
): BookingJourney | undefined {
  if (!journeyKey) return undefined;
  const earlier = isChangingFlight(booking, snapshot)
    ? snapshot.changeFlightSnapshot
    : snapshot.committedSnapshot;
  return earlier?.journeys.find(journey => journey.journeyKey === journeyKey);
}
