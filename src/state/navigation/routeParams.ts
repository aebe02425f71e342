import type { AccountParams } from './flows/accountRoutes';
import type { BookingsParams } from './flows/bookingsRoutes';
import type { ChangeFlightParams } from './flows/changeFlightRoutes';
import type { CheckInParams } from './flows/checkInRoutes';
import type { EntranceParams } from './flows/entranceRoutes';
import type { ExtrasParams } from './flows/extrasRoutes';
import type { FlightStatusParams } from './flows/flightStatusRoutes';
import type { PaymentParams } from './flows/paymentRoutes';
import type { TripsParams } from './flows/tripsRoutes';
import type { NavigationIdentifier } from './navigationIdentifier';

/**
 * The parameters of each screen. Routes that are not listed have none. Parameters may contain bookings, so they must never be
 * serialized, logged or stored.
 */
export interface RouteParams
  extends
    EntranceParams,
    TripsParams,
    FlightStatusParams,
    BookingsParams,
    ChangeFlightParams,
    CheckInParams,
    ExtrasParams,
    PaymentParams,
    AccountParams {}

export type ParamsOf<Route extends NavigationIdentifier> = Route extends keyof RouteParams
  ? [params: RouteParams[Route]]
  : [];
