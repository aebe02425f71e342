import type { Booking } from '../records/booking';

/** An earlier state of a booking, with which its present state is compared. */
export interface BookingSnapshot {
  /** Usually the saved booking. */
  committedSnapshot: Booking;
  /** The journeys of `committedSnapshot` that the traveller has cancelled without replacing them. */
  cancelledJourneyKeys?: readonly string[];
}
