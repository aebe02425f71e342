import type { FlightStatus } from '@/model/enumerations';
import type { UserTrip } from '@/model/records';

/** What the card of a trip shows. While it is `loading`, and after an `error`, it shows what is known. */
export interface MyTripsCardData {
  trip: UserTrip;
  loading: boolean;
  error: boolean;
  /** Absent when the airport has no name in the app's language. */
  destinationAirportName?: string;
  status?: FlightStatus;
  boardingPassAvailable: boolean;
  isAvailableForCheckin: boolean;
  isPastCutOff: boolean;
}
