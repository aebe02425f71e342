import type { FareBundleType } from '../enumerations/extras';
import type { PassengerType } from '../enumerations/passengers';
import type {
  PassengerSeatFeeType,
  PassengerSSRService,
  SeatFareType,
} from '../enumerations/seats';
import type { SeatMapUnit } from './seatMap';

interface SeatCost {
  amount: number;
  /** The airline adds the tax by itself. */
  beforeTax: number;
}

/** The seat of a passenger on one flight, while the traveller chooses. Nobody keeps it: it follows from the booking. */
export interface PassengerSeatState {
  passengerKey: string;
  firstName: string;
  lastName: string;
  passengerType: PassengerType;
  /** The seat chosen on the screen. */
  selectedUnitKey?: string;
  selectedUnitDesignator?: string;
  /** The one that the booking in state holds. */
  inStateUnitKey?: string;
  /** What `seatFee` was for that one. The cart of a flight change holds it already. */
  inStateSeatFee?: number;
  /** The one that was last saved, or that the airline has given free of charge since. */
  committedUnitKey?: string;
  committedUnitDesignator?: string;
  /** Of that seat, be it paid or not. */
  savedSeatCost: SeatCost;
  /** What is paid for a seat on this flight. A card that was declined leaves the saved one due. */
  paidSeatCost: SeatCost;
  /** What the chosen seat adds to that. */
  seatFee?: number;
  seatFeeType?: PassengerSeatFeeType;
  fareBundleType: FareBundleType;
  /** Otherwise the airline assigns the seat. */
  isAvailable: boolean;
  ssrServices: PassengerSSRService[];
}

/** Those who are being seated on one flight, in the booking's order. */
export type SegmentSeatState = readonly PassengerSeatState[];

/** By segment key. */
export type SeatRecords = Readonly<Record<string, SegmentSeatState>>;

export interface SeatRow {
  units: readonly SeatRowUnit[];
}

/** What stands in a row of the cabin, as the current passenger sees it. */
export interface SeatRowUnit extends Partial<SeatMapUnit> {
  /** From 0 to 4: 2 is the aisle. */
  column: number;
  /** Its share of the row's width. */
  width: number;
  isAvailable?: boolean;
  isWindowSeat?: boolean;
  /** Somebody sits here whose seat the airline assigns. */
  isSSRAssigned?: boolean;
  /** The airline assigns the current passenger's own seat. */
  wasSSRAssigned?: boolean;
  /** Of whoever has chosen it. */
  passengerFirstName?: string;
  passengerLastName?: string;
  seatFareType?: SeatFareType;
  /** For the current passenger, in whole units of the currency. */
  price?: number;
}
