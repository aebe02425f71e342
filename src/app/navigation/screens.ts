import type { ComponentType } from 'react';

import { GatingScreen } from '@/screens/gating';
import { HomeScreen } from '@/screens/home';
import { HomeSideNavigationScreen } from '@/screens/homeSideNavigation';
import { MyTripsScreen } from '@/screens/myTrips';
import { PlaceholderScreen } from '@/screens/placeholder';
import { RetrieveBookingScreen } from '@/screens/retrieveBooking';
import { SignInScreen } from '@/screens/signIn';
import { WelcomeScreen } from '@/screens/welcome';
import { NavigationIdentifier } from '@/state';

/**
 * The screen of each route. Its module is loaded when the route first opens: the bundler puts the import where the name
 * is used, here inside the function.
 */
const SCREENS: Partial<Record<NavigationIdentifier, () => ComponentType>> = {
  [NavigationIdentifier.WelcomeScreen]: () => WelcomeScreen,
  [NavigationIdentifier.GatingScreen]: () => GatingScreen,
  [NavigationIdentifier.SignInScreen]: () => SignInScreen,
  [NavigationIdentifier.HomeScreen]: () => HomeScreen,
  [NavigationIdentifier.HomeSideNavigationScreen]: () => HomeSideNavigationScreen,
  [NavigationIdentifier.MyTripsScreen]: () => MyTripsScreen,
  [NavigationIdentifier.RetrieveBookingScreen]: () => RetrieveBookingScreen,
};

export const getScreen = (route: NavigationIdentifier): (() => ComponentType) =>
  SCREENS[route] ?? (() => PlaceholderScreen);
