import type { CustomizationState, SeatProperty, SeatType } from '@/model/enumerations';

import type { AncillaryWrapper } from './ancillaries';

/** What a check-in tells at its end of the seats and bags of those who check in. */
export interface TripExtras {
  isBagsEnabled: boolean;
  isSeatsEnabled: boolean;
  /** On a journey with a partner airline: whether its first flight is the airline's own or another's. */
  firstCarrier?: 'QB' | 'OA';
  /** Of the journey. Missing where those who check in are offered none, or the airline has not answered. */
  bundlesOnOffer?: AncillaryWrapper[];
  /** In the booking's order. */
  passengers: PassengerExtras[];
}

export interface PassengerExtras {
  passengerKey: string;
  /** Flight by flight. */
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
