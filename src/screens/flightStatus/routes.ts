import { type FlowScreens, NavigationIdentifier } from '@/state';

import { AirportSelectionScreen } from './airportSelection';
import { FlightDetailsScreen } from './flightDetails';
import { FlightStatusScreen } from './flightStatus';
import { FlightStatusResultsScreen } from './flightStatusResults';

export const flightStatusScreens = {
  [NavigationIdentifier.FlightStatusScreen]: () => FlightStatusScreen,
  [NavigationIdentifier.FlightStatusResultsScreen]: () => FlightStatusResultsScreen,
  [NavigationIdentifier.FlightDetailsScreen]: () => FlightDetailsScreen,
  [NavigationIdentifier.AirportSelectionScreen]: () => AirportSelectionScreen,
} satisfies FlowScreens;
