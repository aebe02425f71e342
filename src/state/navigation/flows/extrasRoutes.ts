import type { FareType } from '@/model/enumerations';
import type { BookingSnapshot } from '@/model/questions';
import type { Booking, SeatMap } from '@/model/records';

export const extrasRoutes = {
  AddBagsScreen: 'addBags',
  CheckedBaggageScreen: 'checkedBaggage',
  CarryOnBaggageScreen: 'carryOnBaggage',
  BundleSelectionScreen: 'bundleSelection',
  SeatSelectionScreen: 'seatSelection',
} as const;

export interface ExtrasParams {
  [extrasRoutes.SeatSelectionScreen]: {
    booking: Booking;
    /** Of every flight of the journeys, in their order. */
    seatMaps: SeatMap[];
    selectedJourneyKeys: string[];
    fareType: FareType;
  };
  [extrasRoutes.AddBagsScreen]: {
    booking: Booking;
    bookingSnapshot: BookingSnapshot;
    journeyKey: string;
    /** Its place in the booking. */
    selectedJourneyIndex: number;
    selectedPaxKeys: string[];
    isChangeFlightFlow: boolean;
  };
}
