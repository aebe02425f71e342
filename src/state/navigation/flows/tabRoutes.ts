/** The root's route that holds the tabs, and the tabs. */
export const tabRoutes = {
  BottomTabs: 'bottomTabs',
  HomeTabScreen: 'homeTab',
  FlightStatusTabScreen: 'flightStatusTab',
  MyTripsTabScreen: 'myTripsTab',
  QuiloraTabScreen: 'quiloraTab',
  PlaygroundTabScreen: 'playgroundTab',
} as const;
