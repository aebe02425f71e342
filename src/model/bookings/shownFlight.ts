import type { Duration } from '../dates/durations';
import type { FlightStatus } from '../enumerations/flights';
import type { FlightUpdate } from '../flights/flightUpdate';
import type { BookingJourney } from '../records/bookingJourney';
import type { TimeZone } from '../records/station';
import type { JourneyListItemLeg, JourneyListItemSegment } from './journeyListItems';

/** A journey as the flight details show it, leg by leg. */
export interface ShownFlight {
  flightDetails: FlightSummary;
  /** In flying order. */
  journeyLegs: readonly JourneyLegDetails[];
  /** Of a booking: it knows the terminals and who operates the flights. */
  journey?: BookingJourney;
}

interface FlightSummary {
  departureCity: string;
  arrivalCity: string;
  duration: Duration;
  stopsCount: number;
  /** On the station's clock, as the reservation system writes it. */
  departureDate: string;
  status?: FlightStatus;
}

export interface JourneyLegDetails extends JourneyListItemLeg {
  parentSegment: JourneyListItemSegment;
  departureTimeZone: TimeZone;
  arrivalTimeZone: TimeZone;
  /** How the flight stands, if anybody has told. */
  radarFlight?: FlightUpdate;
}
