import type { BookingSnapshot } from '../bookings/bookingSnapshot';
import type { Booking } from './booking';
import type { SsrDetail } from './ssr';

/** The bags on one journey: who has which, and who can buy which. */
export interface JourneyBags {
  /** As it is in state. What it has beyond `snapshot` was added and not saved yet: nobody else keeps account of it. */
  booking: Booking;
  snapshot: BookingSnapshot;
  journeyKey: string;
  /** Of the next journey for which bags are sold. */
  nextJourneyKey?: string;
  /** Whose bags the traveller chooses. */
  passengerKeys: readonly string[];
  /** What can be bought on the journey, with each passenger's key and price. */
  onOffer: readonly SsrDetail[];
}
