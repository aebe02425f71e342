import type { BookingSnapshot } from '../bookings/bookingSnapshot';
import type { Booking } from './booking';
import type { SsrDetail } from './ssr';

/** The bags on one journey: what each passenger has, and what each can buy. */
export interface JourneyBags {
  /**
   * The session's booking. Bags that are in this booking but not in `snapshot` are unsaved. Unsaved bags are not recorded anywhere
   * else.
   */
  booking: Booking;
  snapshot: BookingSnapshot;
  journeyKey: string;
  /** The next journey for which bags are sold. */
  nextJourneyKey?: string;
  /** The passengers whose bags the traveller chooses. */
  passengerKeys: readonly string[];
  /** The bags on sale for the journey, with the SSR key and the price for each passenger. */
  onOffer: readonly SsrDetail[];
}
