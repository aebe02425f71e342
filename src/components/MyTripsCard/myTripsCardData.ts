import type { FlightStatus, UserTrip, WallClock } from '@/model';

/** What the card of a trip shows. */
export interface MyTripsCardData {
  trip: UserTrip;
  loading: boolean;
  error: boolean;
  departureDate?: WallClock;
  /** Absent when the airport has no name in the app's language. */
  destinationAirportName?: string;
  status?: FlightStatus;
  boardingPassAvailable: boolean;
  isAvailableForCheckin: boolean;
  isPastCutOff: boolean;
}
