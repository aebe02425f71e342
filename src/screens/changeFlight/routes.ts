import { type FlowScreens, NavigationIdentifier } from '@/state';

import { CancellationProcessedScreen } from './cancellationProcessed';
import { ChangeFlightScreen } from './changeFlight';
import { ChangeFlightResultsScreen } from './flightResults';
import { SelectedFlightsScreen } from './selectedFlights';

export const changeFlightScreens = {
  [NavigationIdentifier.CancellationProcessedScreen]: () => CancellationProcessedScreen,
  [NavigationIdentifier.ChangeFlightScreen]: () => ChangeFlightScreen,
  [NavigationIdentifier.ChangeFlightResultsScreen]: () => ChangeFlightResultsScreen,
  [NavigationIdentifier.SelectedFlightsScreen]: () => SelectedFlightsScreen,
} satisfies FlowScreens;
