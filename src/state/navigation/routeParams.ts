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
 * What a screen is told when it opens; a route that is not listed is told nothing. Bookings travel here as they are, so
 * parameters are never written as text, logged or saved.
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
