import { accountRoutes } from './flows/account';
import { bookingsRoutes } from './flows/bookings';
import { changeFlightRoutes } from './flows/changeFlight';
import { checkInRoutes } from './flows/checkIn';
import { entranceRoutes } from './flows/entrance';
import { extrasRoutes } from './flows/extras';
import { flightStatusRoutes } from './flows/flightStatus';
import { paymentRoutes } from './flows/payment';
import { tabRoutes } from './flows/tabs';
import { tripsRoutes } from './flows/trips';

/** The name of every route: navigate by these, never by literal text. */
export const NavigationIdentifier = {
  ...tabRoutes,
  ...entranceRoutes,
  ...tripsRoutes,
  ...flightStatusRoutes,
  ...bookingsRoutes,
  ...changeFlightRoutes,
  ...checkInRoutes,
  ...extrasRoutes,
  ...paymentRoutes,
  ...accountRoutes,
} as const;

export type NavigationIdentifier = (typeof NavigationIdentifier)[keyof typeof NavigationIdentifier];
