import type { ShownFlight } from '@/model/questions';

export const flightStatusRoutes = {
  FlightStatusScreen: 'flightStatus',
  FlightStatusResultsScreen: 'flightStatusResults',
  FlightDetailsScreen: 'flightDetails',
  AirportSelectionScreen: 'airportSelection',
} as const;

export interface FlightStatusParams {
  [flightStatusRoutes.FlightStatusScreen]: { shouldAnimateMascot: boolean };
  [flightStatusRoutes.FlightDetailsScreen]: ShownFlight;
}
