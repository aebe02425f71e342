import type { Booking } from '../records/booking';

/** A booking as it stood when the traveller began to change it. */
export interface BookingSnapshot {
  /** As the airline last saved it. */
  committedSnapshot: Booking;
  /** Of journeys that the traveller has given up since, and that no other flights replace. */
  cancelledJourneyKeys?: readonly string[];
}
