/*
 * Ties the trip flow's identifiers to functions that return their screen components. `satisfies`
 * checks the map against `FlowScreens` but keeps its exact keys.
 */
import { type FlowScreens, NavigationIdentifier } from '@/state';

import { HomeScreen } from './home';
import { MyTripsScreen } from './myTrips';
import { RetrieveBookingScreen } from './retrieveBooking';

export const tripsScreens = {
  [NavigationIdentifier.HomeScreen]: () => HomeScreen,
  [NavigationIdentifier.MyTripsScreen]: () => MyTripsScreen,
  [NavigationIdentifier.RetrieveBookingScreen]: () => RetrieveBookingScreen,
} satisfies FlowScreens;
