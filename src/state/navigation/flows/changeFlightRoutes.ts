export const changeFlightRoutes = {
  ChangeFlightScreen: 'changeFlight',
  ChangeFlightResultsScreen: 'changeFlightResultsScreen',
  SelectedFlightsScreen: 'selectedFlights',
  CancellationProcessedScreen: 'cancellationProcessed',
} as const;
