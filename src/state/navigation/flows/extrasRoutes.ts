import type { FareType } from '@/model/enumerations';
import type { Airport, AncillaryWrapper, Booking, JourneyBags, SeatMap } from '@/model/records';

export const extrasRoutes = {
  AddBagsScreen: 'addBags',
  CheckedBaggageScreen: 'checkedBaggage',
  CarryOnBaggageScreen: 'carryOnBaggage',
  BundleSelectionScreen: 'bundleSelection',
  SeatSelectionScreen: 'seatSelection',
} as const;

/** The parameters of the screens that lead through the bags of a booking, journey by journey. */
interface BagScreenParams {
  bags: JourneyBags;
  isChangeFlightFlow: boolean;
  /** The journeys that the traveller has left with "Next Flight". Going back leads through them again. */
  passedJourneyKeys: readonly string[];
  /** Whether the booking may have changed since the bags were opened. If so, the page from which they were opened is outdated. */
  isBookingChanged: boolean;
}

export interface ExtrasParams {
  [extrasRoutes.SeatSelectionScreen]: {
    /** The session's booking. */
    booking: Booking;
    /** The booking as it was last saved. */
    savedBooking: Booking;
    /** The settled booking, with the seats that are paid for. */
    settledBooking: Booking;
    /** Seat maps that could not be loaded are missing. There are none for partners' flights. */
    seatMaps: SeatMap[];
    selectedJourneyKeys: string[];
    /** The passengers whose seats are chosen. */
    selectedPassengerKeys: string[];
    fareType: FareType;
    isChangeFlightFlow: boolean;
  };
  [extrasRoutes.AddBagsScreen]: BagScreenParams & {
    /** Contain the names of the cities. */
    airports: Airport[];
    inCheckIn: boolean;
  };
  [extrasRoutes.CheckedBaggageScreen]: BagScreenParams;
  [extrasRoutes.CarryOnBaggageScreen]: BagScreenParams;
  [extrasRoutes.BundleSelectionScreen]: {
    /** The session's booking. */
    booking: Booking;
    journeyKey: string;
    /** The passengers who check in. */
    passengerKeys: string[];
    bundlesOnOffer: AncillaryWrapper[];
  };
}
