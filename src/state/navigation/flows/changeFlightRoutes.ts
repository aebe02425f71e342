import type { PaymentType } from '@/model/enumerations';
import type {
  Booking,
  BusinessRulesByRecordLocator,
  ChangeFlightCardModel,
  DayOfFlights,
  FlightModification,
} from '@/model/records';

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
    /** Missing once it was flown. */
    departureFlight?: ChangeFlightCardModel;
    returnFlight?: ChangeFlightCardModel;
  };
  /** Opened once for each direction that is to be changed. */
  [changeFlightRoutes.ChangeFlightResultsScreen]: {
    /** As it is saved. */
    booking: Booking;
    businessRules: BusinessRulesByRecordLocator;
    /** Of every direction, with the flights that are chosen already. */
    modifications: readonly FlightModification[];
    /** The one to choose a flight for. */
    modification: FlightModification;
    firstDay: DayOfFlights;
  };
  [changeFlightRoutes.SelectedFlightsScreen]: {
    /** In state, with its new flights, not yet saved. */
    booking: Booking;
    originalBooking: Booking;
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
