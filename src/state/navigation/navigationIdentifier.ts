import { accountRoutes } from './flows/accountRoutes';
import { bookingsRoutes } from './flows/bookingsRoutes';
import { changeFlightRoutes } from './flows/changeFlightRoutes';
import { checkInRoutes } from './flows/checkInRoutes';
import { entranceRoutes } from './flows/entranceRoutes';
import { extrasRoutes } from './flows/extrasRoutes';
import { flightStatusRoutes } from './flows/flightStatusRoutes';
import { paymentRoutes } from './flows/paymentRoutes';
import { tabRoutes } from './flows/tabRoutes';
import { tripsRoutes } from './flows/tripsRoutes';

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
