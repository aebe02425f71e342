import type { Booking, ChangeFlightCardModel } from '@/model/records';

export const changeFlightRoutes = {
  ChangeFlightScreen: 'changeFlight',
  ChangeFlightResultsScreen: 'changeFlightResultsScreen',
  SelectedFlightsScreen: 'selectedFlights',
  CancellationProcessedScreen: 'cancellationProcessed',
} as const;

export interface ChangeFlightParams {
  [changeFlightRoutes.ChangeFlightScreen]: {
    /** As it was last saved. */
    booking: Booking;
    departureFlight: ChangeFlightCardModel;
    returnFlight?: ChangeFlightCardModel;
  };
}
