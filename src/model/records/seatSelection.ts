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
  /** The amount without tax. If the app sets a fee, the airline adds the tax. */
  beforeTax: number;
}

/** A passenger's seat on one flight, while the traveller chooses seats. It is built from the booking, and not stored. */
export interface PassengerSeatState {
  passengerKey: string;
  firstName: string;
  lastName: string;
  passengerType: PassengerType;
  /** The seat chosen on the screen. */
  selectedUnitKey?: string;
  selectedUnitDesignator?: string;
  /** The seat in the session's booking. */
  inStateUnitKey?: string;
  /** The `seatFee` of the seat in the session's booking. During a flight change, the cart already includes it. */
  inStateSeatFee?: number;
  /** The saved seat, or else the seat that the airline has assigned free of charge since. */
  committedUnitKey?: string;
  committedUnitDesignator?: string;
  /** What the saved seat costs, paid or not. */
  savedSeatCost: SeatCost;
  /** What is already paid for a seat on this flight. After a declined card, the saved seat may still be due. */
  paidSeatCost: SeatCost;
  /** What the chosen seat costs beyond `paidSeatCost`. */
  seatFee?: number;
  seatFeeType?: PassengerSeatFeeType;
  fareBundleType: FareBundleType;
  /** Whether the traveller may choose the seat. Otherwise the airline assigns it. */
  isAvailable: boolean;
  ssrServices: PassengerSSRService[];
}

/** The passengers whose seats are chosen on one flight, in the booking's order. */
export type SegmentSeatState = readonly PassengerSeatState[];

/** By segment key. */
export type SeatRecords = Readonly<Record<string, SegmentSeatState>>;

export interface SeatRow {
  units: readonly SeatRowUnit[];
}

/** A seat or another part of a cabin row, with the price and availability for the current passenger. */
export interface SeatRowUnit extends Partial<SeatMapUnit> {
  /** From 0 to 4: 2 is the aisle. */
  column: number;
  /** In tenths of the row's width. */
  width: number;
  isAvailable?: boolean;
  isWindowSeat?: boolean;
  /** The airline has assigned this seat to a passenger who may not choose one. */
  isSSRAssigned?: boolean;
  /** The airline assigns the current passenger's seat. */
  wasSSRAssigned?: boolean;
  /** The passenger for whom this seat is selected. */
  passengerFirstName?: string;
  passengerLastName?: string;
  seatFareType?: SeatFareType;
  /** For the current passenger, in whole units of the currency. */
  price?: number;
}
