import type { CustomizationState, SeatProperty, SeatType } from '@/model/enumerations';

import type { AncillaryWrapper } from './ancillaries';

/** The seats and bags of the passengers who check in, as the last step of the check-in shows them. */
export interface TripExtras {
  isBagsEnabled: boolean;
  isSeatsEnabled: boolean;
  /** On a journey with a partner airline, whether the first flight is the airline's own ("QB") or not ("OA"). */
  firstCarrier?: 'QB' | 'OA';
  /** The bundles for the journey. Undefined if the passengers may not buy any, or if the request failed. */
  bundlesOnOffer?: AncillaryWrapper[];
  /** In the booking's order. */
  passengers: PassengerExtras[];
}

export interface PassengerExtras {
  passengerKey: string;
  /** In the order of the flights. */
  passengerSeats: ShownSeat[];
  passengerBags: PassengerBagCounts;
}

export interface ShownSeat {
  seatType?: SeatType;
  seatProperty?: SeatProperty;
  unitDesignator?: string;
  state: CustomizationState;
}

export interface PassengerBagCounts {
  checkedBags: number;
  carryOnBag: 0 | 1;
  state: CustomizationState;
}
