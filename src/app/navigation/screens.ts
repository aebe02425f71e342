import type { ComponentType } from 'react';

import { CheckInScreen } from '@/playground';
import { accountScreens } from '@/screens/account/routes';
import { bookingsScreens } from '@/screens/bookings/routes';
import { changeFlightScreens } from '@/screens/changeFlight/routes';
import { checkInScreens } from '@/screens/checkIn/routes';
import { entranceScreens } from '@/screens/entrance/routes';
import { extrasScreens } from '@/screens/extras/routes';
import { flightStatusScreens } from '@/screens/flightStatus/routes';
import { paymentScreens } from '@/screens/payment/routes';
import { tripsScreens } from '@/screens/trips/routes';
import { type FlowScreens, NavigationIdentifier, type ScreenRoute } from '@/state';

const SCREENS: Required<FlowScreens> = {
  ...entranceScreens,
  ...tripsScreens,
  ...flightStatusScreens,
  ...bookingsScreens,
  ...changeFlightScreens,
  ...checkInScreens,
  ...extrasScreens,
  ...paymentScreens,
  ...accountScreens,
  [NavigationIdentifier.CheckInScreen]: () => CheckInScreen,
};

export const SCREEN_ROUTES = Object.keys(SCREENS) as ScreenRoute[];

export const getScreen = (route: ScreenRoute): (() => ComponentType) => SCREENS[route];
