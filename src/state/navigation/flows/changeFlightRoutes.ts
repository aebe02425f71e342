import type { PaymentType } from '@/model/enumerations';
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
  [changeFlightRoutes.CancellationProcessedScreen]: {
    /** As it is after the cancellation. */
    booking: Booking;
    refundAmount: number;
    refundPoints?: number;
    /** Otherwise the money went back to where it came from. */
    isTravelCredits: boolean;
    /** The airline owes nothing more. */
    isApproved: boolean;
    /** The card that was refunded. */
    paymentCardType?: PaymentType;
    isAgentBooking: boolean;
  };
}
