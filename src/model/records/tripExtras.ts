import type { CustomizationState, SeatProperty, SeatType } from '@/model/enumerations';

/** What a check-in tells at its end of the seats and bags of those who check in. */
export interface TripExtras {
  isBagsEnabled: boolean;
  isSeatsEnabled: boolean;
  /** Otherwise bags are a partner airline's business. */
  isFirstFlightIsQB: boolean;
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
