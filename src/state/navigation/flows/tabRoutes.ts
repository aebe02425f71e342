/** The route that contains the tabs, and the tabs themselves. */
export const tabRoutes = {
  BottomTabs: 'bottomTabs',
  HomeTabScreen: 'homeTab',
  FlightStatusTabScreen: 'flightStatusTab',
  MyTripsTabScreen: 'myTripsTab',
  QuiloraTabScreen: 'quiloraTab',
  PlaygroundTabScreen: 'playgroundTab',
} as const;
