import type {
  Booking,
  BookingCheckInJourneyRequirements,
  BookingDetailsParams,
  UserTrip,
} from '@/model';

import type { NavigationIdentifier } from './navigationIdentifier';

/**
 * What a screen is told when it opens; a route that is not listed is told nothing. Bookings travel here as they are, so
 * parameters are never written as text, logged or saved.
 */
export interface RouteParams {
  [NavigationIdentifier.SignInScreen]: { isAppLaunch: boolean };
  [NavigationIdentifier.FlightStatusScreen]: { shouldAnimateMascot: boolean };
  [NavigationIdentifier.MyTripsScreen]: {
    /** Of a booking that was just retrieved. */
    retrievedTrips?: UserTrip[];
    /** A `MyTripsModal`. */
    initialCurrentModal?: number;
  };
  /** The trips that the traveller sees already. */
  [NavigationIdentifier.RetrieveBookingScreen]: { journeyKeys: string[]; recordLocators: string[] };
  [NavigationIdentifier.BookingDetailsScreen]: BookingDetailsParams;
  [NavigationIdentifier.BoardingPassScreen]: { booking: Booking; journeyKey: string };
  [NavigationIdentifier.CheckInPassengerSelectionScreen]: {
    requirements: BookingCheckInJourneyRequirements;
  };
}

export type ParamsOf<Route extends NavigationIdentifier> = Route extends keyof RouteParams
  ? [params: RouteParams[Route]]
  : [];

/** A place to go to, for what works it out before anybody goes there. */
export type Destination = {
  [Route in NavigationIdentifier]: Route extends keyof RouteParams
    ? { route: Route; params: RouteParams[Route] }
    : { route: Route; params?: undefined };
}[NavigationIdentifier];
