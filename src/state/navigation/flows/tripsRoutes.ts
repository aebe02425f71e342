import type { UserTrip } from '@/model/records';

export const tripsRoutes = {
  HomeScreen: 'home',
  MyTripsScreen: 'myTrips',
  RetrieveBookingScreen: 'retrieveBooking',
} as const;

export interface TripsParams {
  [tripsRoutes.MyTripsScreen]: {
    /** The trips of a booking that was just retrieved. */
    retrievedTrips?: UserTrip[];
    /** The `MyTripsModal` that is open at first. */
    initialCurrentModal?: number;
  };
  /** The trips that are already listed. */
  [tripsRoutes.RetrieveBookingScreen]: { journeyKeys: string[]; recordLocators: string[] };
}
