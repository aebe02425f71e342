import type { Duration } from '../dates/durations';
import type { FlightStatus } from '../enumerations/flights';
import type { FlightUpdate } from '../flights/flightUpdate';
import type { BookingJourney } from '../records/bookingJourney';
import type { TimeZone } from '../records/station';
import type { JourneyListItemLeg, JourneyListItemSegment } from './journeyListItems';

/** A journey as the flight details show it, leg by leg. */
export interface ShownFlight {
  flightDetails: FlightSummary;
  /** In the order of the flights. */
  journeyLegs: readonly JourneyLegDetails[];
  /** Only for a booked journey. Contains the terminals and the operating carriers. */
  journey?: BookingJourney;
}

interface FlightSummary {
  departureCity: string;
  arrivalCity: string;
  duration: Duration;
  stopsCount: number;
  /** The scheduled departure, in the station's local time and in the format of the reservation system. */
  departureDate: string;
  status?: FlightStatus;
}

export interface JourneyLegDetails extends JourneyListItemLeg {
  parentSegment: JourneyListItemSegment;
  departureTimeZone: TimeZone;
  arrivalTimeZone: TimeZone;
  /** The latest update of the flight, if there is one. */
  radarFlight?: FlightUpdate;
}
