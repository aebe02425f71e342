import type { FareType } from '@/model/enumerations';
import type { Airport, AncillaryWrapper, Booking, JourneyBags, SeatMap } from '@/model/records';

export const extrasRoutes = {
  AddBagsScreen: 'addBags',
  CheckedBaggageScreen: 'checkedBaggage',
  CarryOnBaggageScreen: 'carryOnBaggage',
  BundleSelectionScreen: 'bundleSelection',
  SeatSelectionScreen: 'seatSelection',
} as const;

/** On the way through the bags of a booking, journey by journey. */
interface BagScreenParams {
  bags: JourneyBags;
  isChangeFlightFlow: boolean;
  /** The journeys that the traveller has come from by "Next Flight". The way back leads over them. */
  passedJourneyKeys: readonly string[];
  /** Something was sent since the bags were opened: whatever lies before them shows an older booking. */
  isBookingChanged: boolean;
}

export interface ExtrasParams {
  [extrasRoutes.SeatSelectionScreen]: {
    /** As it is in state. */
    booking: Booking;
    /** As it was last saved. */
    savedBooking: Booking;
    /** As it was before its debts, with the seats that are paid for. */
    settledBooking: Booking;
    /** As far as the airline has told them. A partner's flight has none. */
    seatMaps: SeatMap[];
    selectedJourneyKeys: string[];
    /** Whom to seat. */
    selectedPassengerKeys: string[];
    fareType: FareType;
    isChangeFlightFlow: boolean;
  };
  [extrasRoutes.AddBagsScreen]: BagScreenParams & {
    /** For the names of their cities. */
    airports: Airport[];
    inCheckIn: boolean;
  };
  [extrasRoutes.CheckedBaggageScreen]: BagScreenParams;
  [extrasRoutes.CarryOnBaggageScreen]: BagScreenParams;
  [extrasRoutes.BundleSelectionScreen]: {
    /** As it is in state. */
    booking: Booking;
    journeyKey: string;
    /** Who checks in. */
    passengerKeys: string[];
    bundlesOnOffer: AncillaryWrapper[];
  };
}
