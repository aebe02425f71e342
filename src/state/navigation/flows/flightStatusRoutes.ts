import type { AirportSelectionIntent } from '@/model/enumerations';
import type { JourneyListItem, ShownFlight } from '@/model/bookings';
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
    /** Just chosen, to fly from. */
    destinationAirport?: RouteSearchCriteria;
    /** Just chosen, to fly to. */
    arrivalAirport?: RouteSearchCriteria;
  };
  [flightStatusRoutes.AirportSelectionScreen]: {
    selectionIntent: AirportSelectionIntent;
    /** Narrows the arrivals to what can be reached from here. */
    fromAirportCode?: string;
  };
  [flightStatusRoutes.FlightStatusResultsScreen]: {
    /** Airport codes, and a day as "yyyy-MM-dd". */
    statusInfo: { flyingFrom: string; flyingTo: string; date: string };
    /** Of a through flight the whole, then each leg. */
    journeys: readonly JourneyListItem[];
    /** One flight number for several legs. */
    isThrough: boolean;
  };
  [flightStatusRoutes.FlightDetailsScreen]: ShownFlight;
}
