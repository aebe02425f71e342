import type { ComponentType } from 'react';

import { accountScreens } from '@/screens/account/routes';
import { bookingsScreens } from '@/screens/bookings/routes';
import { changeFlightScreens } from '@/screens/changeFlight/routes';
import { checkInScreens } from '@/screens/checkIn/routes';
import { entranceScreens } from '@/screens/entrance/routes';
import { extrasScreens } from '@/screens/extras/routes';
import { flightStatusScreens } from '@/screens/flightStatus/routes';
import { paymentScreens } from '@/screens/payment/routes';
import { PlaceholderScreen } from '@/screens/placeholder';
import { tripsScreens } from '@/screens/trips/routes';
import type { FlowScreens, NavigationIdentifier } from '@/state';

const SCREENS: FlowScreens = {
  ...entranceScreens,
  ...tripsScreens,
  ...flightStatusScreens,
  ...bookingsScreens,
  ...changeFlightScreens,
  ...checkInScreens,
  ...extrasScreens,
  ...paymentScreens,
  ...accountScreens,
};

export const getScreen = (route: NavigationIdentifier): (() => ComponentType) =>
  SCREENS[route] ?? (() => PlaceholderScreen);
