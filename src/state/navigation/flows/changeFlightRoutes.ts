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
  /** The saved booking before its flights were changed. */
  originalBooking: Booking;
  departureFlight?: ChangeFlightCardModel;
  /** Missing on a one-way trip. */
  returnFlight?: ChangeFlightCardModel;
  /** Whether the amount due includes a fee for the change. */
  hasChangeFee: boolean;
  /** The credit for paid seats, if the new flights lack any of them. */
  seatCredit?: number;
}

export interface ChangeFlightParams {
  [changeFlightRoutes.ChangeFlightScreen]: {
    /** The booking as it was last saved. */
    booking: Booking;
    /** Missing if the outbound flight is over. */
    departureFlight?: ChangeFlightCardModel;
    returnFlight?: ChangeFlightCardModel;
  };
  /** Opened once for each direction that is to be changed. */
  [changeFlightRoutes.ChangeFlightResultsScreen]: {
    /** The search for the direction whose new flight is being chosen. */
    search: ReplacementSearch;
    route: SearchedRoute;
    /** The changes of every direction, with the new flights that are already chosen. */
    modifications: readonly FlightModification[];
    /** The first and the last day to choose from, in the departure station's local time. */
    days: { minDate: WallClock; maxDate: WallClock };
    firstDay: DayOfFlights;
  };
  [changeFlightRoutes.SelectedFlightsScreen]: {
    /** The session's booking. Its new flights are not saved yet. */
    booking: Booking;
    /** Missing if the session's booking no longer has the new flights. */
    change?: SelectedFlights;
  };
  [changeFlightRoutes.CancellationProcessedScreen]: {
    /** The booking after the cancellation. */
    booking: Booking;
    /** False if no flights are left, or only flights that left days ago. */
    hasTrips: boolean;
    /** The amount that is refunded to cards, or as a credit. */
    refundAmount: number;
    /** The amount that is returned as vouchers, in addition to `refundAmount`. */
    voucherAmount?: number;
    refundPoints?: number;
    /** Whether `refundAmount` becomes a credit for later flights. Otherwise, it goes back to where it came from. */
    isTravelCredits: boolean;
    /** False if the airline still owes money, or if a refund is pending or was declined. Always true for a credit. */
    isApproved: boolean;
    /** The brand of the refunded cards. Undefined if there is no single one. */
    paymentCardType?: PaymentType;
    isAgentBooking: boolean;
  };
}
