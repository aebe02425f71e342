import type { ComponentType } from 'react';

import type { IconName } from '@/assets';
import type { TextKey } from '@/localization';
import { PlaygroundScreen } from '@/playground';
import { isReleased, NavigationIdentifier, ReleaseToggle } from '@/state';

import {
  FlightStatusStackNavigator,
  HomeStackNavigator,
  MyTripsStackNavigator,
  QuiloraStackNavigator,
} from './tabStacks';

interface TabItem {
  routeName: NavigationIdentifier;
  getComponent: () => ComponentType;
  /** The key of a text. The playground has a plain name instead, because only developers and testers see it. */
  label: string;
  /** Read out instead of the label. */
  accessibilityLabel?: TextKey;
  inactiveIcon: IconName;
  activeIcon: IconName;
}

const HomeTabItem: TabItem = {
  routeName: NavigationIdentifier.HomeTabScreen,
  getComponent: () => HomeStackNavigator,
  label: 'bottomNavigation.home',
  inactiveIcon: 'home',
  activeIcon: 'home_filled',
};

const FlightStatusTabItem: TabItem = {
  routeName: NavigationIdentifier.FlightStatusTabScreen,
  getComponent: () => FlightStatusStackNavigator,
  label: 'bottomNavigation.flightStatus',
  inactiveIcon: 'clock',
  activeIcon: 'clock_filled',
};

const MyTripsTabItem: TabItem = {
  routeName: NavigationIdentifier.MyTripsTabScreen,
  getComponent: () => MyTripsStackNavigator,
  label: 'bottomNavigation.myTrips',
  inactiveIcon: 'plane_horizontal',
  activeIcon: 'plane_horizontal_filled',
};

const QuiloraTabItem: TabItem = {
  routeName: NavigationIdentifier.QuiloraTabScreen,
  getComponent: () => QuiloraStackNavigator,
  label: 'bottomNavigation.quilora',
  accessibilityLabel: 'bottomNavigation.quiloraAccessibilityLabel',
  inactiveIcon: 'profile',
  activeIcon: 'profile_filled',
};

const PlaygroundTabItem: TabItem = {
  routeName: NavigationIdentifier.PlaygroundTabScreen,
  getComponent: () => PlaygroundScreen,
  label: 'Playground',
  inactiveIcon: 'settings',
  activeIcon: 'settings',
};

const RELEASED_TABS = [HomeTabItem, FlightStatusTabItem, MyTripsTabItem, QuiloraTabItem];

const hasPlayground = () => isReleased(ReleaseToggle.Playground);

export const getTabItems = () =>
  hasPlayground() ? [...RELEASED_TABS, PlaygroundTabItem] : RELEASED_TABS;

export const getFirstTab = () => (hasPlayground() ? PlaygroundTabItem : HomeTabItem).routeName;
