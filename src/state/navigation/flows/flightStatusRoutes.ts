import type { JourneyListItem, ShownFlight } from '@/model/bookings';
import type { AirportSelectionIntent } from '@/model/enumerations';
import type { RouteSearchCriteria } from '@/model/records';

export const flightStatusRoutes = {
  FlightStatusScreen: 'flightStatus',
  FlightStatusResultsScreen: 'flightStatusResults',
  FlightDetailsScreen: 'flightDetails',
  AirportSelectionScreen: 'airportSelection',
} as const;

export interface FlightStatusParams {
  [flightStatusRoutes.FlightStatusScreen]: {
    shouldAnimateMascot: boolean;
    /** Despite its name, the departure airport, if the traveller has just chosen it. */
    destinationAirport?: RouteSearchCriteria;
    /** The arrival airport, if the traveller has just chosen it. */
    arrivalAirport?: RouteSearchCriteria;
  };
  [flightStatusRoutes.AirportSelectionScreen]: {
    selectionIntent: AirportSelectionIntent;
    /** Limits the arrival airports to those that can be reached from this one. */
    fromAirportCode?: string;
  };
  [flightStatusRoutes.FlightStatusResultsScreen]: {
    /** Airport codes, and a day as "yyyy-MM-dd". */
    statusInfo: { flyingFrom: string; flyingTo: string; date: string };
    /** For a through flight, the whole flight and then each of its legs. */
    journeys: readonly JourneyListItem[];
    /** Whether the journeys are one flight with several legs. */
    isThrough: boolean;
  };
  [flightStatusRoutes.FlightDetailsScreen]: ShownFlight;
}
