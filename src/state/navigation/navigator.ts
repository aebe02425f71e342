import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationAction,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';

import { ROUTE_PARAMS_KEY } from './routeParamsKey';
import { NavigationIdentifier } from './navigationIdentifier';
import type { ParamsOf } from './routeParams';

/** For the root component, which hands the container over, and for those who watch where the traveller is. */
export const navigationContainer = createNavigationContainerRef<ParamListBase>();

const TAB_BY_SCREEN: Partial<Record<NavigationIdentifier, NavigationIdentifier>> = {
  [NavigationIdentifier.HomeScreen]: NavigationIdentifier.HomeTabScreen,
  [NavigationIdentifier.FlightStatusScreen]: NavigationIdentifier.FlightStatusTabScreen,
  [NavigationIdentifier.FlightStatusResultsScreen]: NavigationIdentifier.FlightStatusTabScreen,
  [NavigationIdentifier.MyTripsScreen]: NavigationIdentifier.MyTripsTabScreen,
  [NavigationIdentifier.RetrieveBookingScreen]: NavigationIdentifier.MyTripsTabScreen,
  [NavigationIdentifier.QuiloraScreen]: NavigationIdentifier.QuiloraTabScreen,
};

/**
 * Goes to a screen, also to one inside a tab. If it lies below the current one, this returns to it and gives it the new
 * parameters in place of the old; a second copy never opens.
 */
export function openScreen<Route extends NavigationIdentifier>(
  name: Route,
  ...[params]: ParamsOf<Route>
) {
  const tab = TAB_BY_SCREEN[name];
  const routeParams = { [ROUTE_PARAMS_KEY]: params };
  if (tab) openInTab(tab, { screen: name, params: routeParams, pop: true, initial: false });
  else dispatch(CommonActions.navigate(name, routeParams, { pop: true }));
}

export function openTab(tab: NavigationIdentifier) {
  openInTab(tab);
}

function openInTab(tab: NavigationIdentifier, params?: object) {
  const inTab = { screen: tab, params };
  // Laid over what leads into the app, the tabs would have a way back there.
  if (!findTabs()) resetToTabs(inTab);
  else dispatch(CommonActions.navigate(NavigationIdentifier.BottomTabs, inTab, { pop: true }));
}

/** Opens another copy, for a screen that the traveller goes through more than once. The way back leads over each. */
export function pushScreen<Route extends NavigationIdentifier>(
  name: Route,
  ...[params]: ParamsOf<Route>
) {
  dispatch(StackActions.push(name, { [ROUTE_PARAMS_KEY]: params }));
}

/** The screen takes the place of the current one, which the way back then skips. */
export function replaceScreen<Route extends NavigationIdentifier>(
  name: Route,
  ...[params]: ParamsOf<Route>
) {
  dispatch(StackActions.replace(name, { [ROUTE_PARAMS_KEY]: params }));
}

export function goBack() {
  if (navigationContainer.isReady() && navigationContainer.canGoBack())
    navigationContainer.goBack();
}

/** Ends whatever flow is under way: no way leads back into it. */
export function returnToTabs() {
  resetToTabs();
}

/** The same, but stays in the tab that is open. On the way into the app nothing happens. */
export function returnToOpenTab() {
  const tabs = findTabs();
  if (tabs) resetToTabs({ screen: tabs.state?.routes.at(tabs.state.index ?? -1)?.name });
}

/** On the way into the app there are none yet. */
function findTabs() {
  const routes = navigationContainer.isReady() ? navigationContainer.getRootState()?.routes : [];
  return routes?.find(({ name }) => name === NavigationIdentifier.BottomTabs);
}

/** All tabs begin anew: their screens may have been given bookings. */
function resetToTabs(params?: object) {
  const routes = [{ name: NavigationIdentifier.BottomTabs, params }];
  dispatch(CommonActions.reset({ index: 0, routes }));
}

function dispatch(action: NavigationAction) {
  if (navigationContainer.isReady()) navigationContainer.dispatch(action);
}
