import type { Booking } from './booking';
import type { BookingJourney } from './bookingJourney';
import type { TimeZone } from './station';

/** What a traveller calls a trip: one journey of a booking, with the journeys that connect to it. */
export interface UserTrip {
  origin: string;
  destination: string;
  /** Station clocks, as the reservation system writes them. */
  departure: string;
  arrival: string;
  originTimeZone?: TimeZone;
  destinationTimeZone?: TimeZone;
  utcDeparture: Date;
  utcArrival: Date;
  /** When the last flight leaves: by the timetable, or later if the phone has heard so. */
  lastDeparture: Date;
  journeyKey: string;
  /** Of the first flight, without its carrier. */
  flightNumber?: string;
  legKeys: string[];
  booking: Booking;
  journey: BookingJourney;
  /** In the booking's order, `journey` included. */
  connectedJourneys: BookingJourney[];
}
