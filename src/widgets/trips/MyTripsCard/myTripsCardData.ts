import type { FlightStatus } from '@/model/enumerations';
import type { UserTrip } from '@/model/records';

/** The data of a trip's card. While it is `loading`, and after an `error`, the card shows what is known already. */
export interface MyTripsCardData {
  trip: UserTrip;
  loading: boolean;
  error: boolean;
  /** Undefined if the airport has no name in the app's language. */
  destinationAirportName?: string;
  status?: FlightStatus;
  boardingPassAvailable: boolean;
  isAvailableForCheckin: boolean;
  isPastCutOff: boolean;
}
