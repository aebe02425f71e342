import type { WallClock } from '@/model/dates';
import type { PaymentType } from '@/model/enumerations';
import type {
  Booking,
  ChangeFlightCardModel,
  DayOfFlights,
  FlightModification,
  ReplacementSearch,
  SearchedRoute,
} from '@/model/records';

export const changeFlightRoutes = {
  ChangeFlightScreen: 'changeFlight',
  ChangeFlightResultsScreen: 'changeFlightResultsScreen',
  SelectedFlightsScreen: 'selectedFlights',
  CancellationProcessedScreen: 'cancellationProcessed',
} as const;

/** The two directions of a booking while its flights are changed. */
interface SelectedFlights {
  /** As it was saved before. */
  originalBooking: Booking;
  departureFlight?: ChangeFlightCardModel;
  /** Missing on a one-way trip. */
  returnFlight?: ChangeFlightCardModel;
  /** The amount due includes a fee for the change. */
  hasChangeFee: boolean;
  /** What is left of the seats paid for, when the new flights have fewer of them. */
  seatCredit?: number;
}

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
    /** For the direction whose new flight is chosen now. */
    search: ReplacementSearch;
    route: SearchedRoute;
    /** Of every direction, with the flights that are chosen already. */
    modifications: readonly FlightModification[];
    /** The first and the last to choose from, by the clock of the departure station. */
    days: { minDate: WallClock; maxDate: WallClock };
    firstDay: DayOfFlights;
  };
  [changeFlightRoutes.SelectedFlightsScreen]: {
    /** In state, with its new flights, not yet saved. */
    booking: Booking;
    /** Missing when they are no longer in state. */
    change?: SelectedFlights;
  };
  [changeFlightRoutes.CancellationProcessedScreen]: {
    /** As it is after the cancellation. */
    booking: Booking;
    /** Otherwise all that is left was flown days ago, or nothing is. */
    hasTrips: boolean;
    /** What came back to cards or as a credit. */
    refundAmount: number;
    /** What came back as vouchers, beside that. */
    voucherAmount?: number;
    refundPoints?: number;
    /** Otherwise all went back to where it came from. */
    isTravelCredits: boolean;
    /** The airline owes nothing more. */
    isApproved: boolean;
    /** The card that was refunded. */
    paymentCardType?: PaymentType;
    isAgentBooking: boolean;
  };
}
