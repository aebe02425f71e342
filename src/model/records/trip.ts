import type { Booking } from './booking';
import type { BookingJourney } from './bookingJourney';
import type { TimeZone } from './station';

/** What a traveller calls a trip: one journey of a booking, with the journeys that connect to it. */
export interface UserTrip {
  origin: string;
  destination: string;
  /** In the station's local time, in the format of the reservation system. */
  departure: string;
  arrival: string;
  originTimeZone?: TimeZone;
  destinationTimeZone?: TimeZone;
  utcDeparture: Date;
  utcArrival: Date;
  /**
   * When the last flight leaves, with known delays. If the phone is offline, a possible delay is added, unless the flight is
   * known to have left.
   */
  lastDeparture: Date;
  journeyKey: string;
  /** The number of the first flight, without the carrier code. */
  flightNumber?: string;
  legKeys: string[];
  booking: Booking;
  journey: BookingJourney;
  /** Includes `journey`. In the booking's order. */
  connectedJourneys: BookingJourney[];
}
