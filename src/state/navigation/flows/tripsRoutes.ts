import type { UserTrip } from '@/model/records';

export const tripsRoutes = {
  HomeScreen: 'home',
  MyTripsScreen: 'myTrips',
  RetrieveBookingScreen: 'retrieveBooking',
} as const;

export interface TripsParams {
  [tripsRoutes.MyTripsScreen]: {
    /** Of a booking that was just retrieved. */
    retrievedTrips?: UserTrip[];
    /** A `MyTripsModal`. */
    initialCurrentModal?: number;
  };
  /** The trips that the traveller sees already. */
  [tripsRoutes.RetrieveBookingScreen]: { journeyKeys: string[]; recordLocators: string[] };
}
