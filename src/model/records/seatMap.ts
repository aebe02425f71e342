/** The cabin of one flight, and what its seats cost each passenger. */
export interface SeatMap {
  seatMap: {
    arrivalStation?: string;
    departureStation?: string;
    /** An `EquipmentType`. */
    equipmentType?: string;
    availableUnits?: number;
    decks: SeatMapDeck[];
  };
  fees: PassengerSeatFees[];
}

interface SeatMapDeck {
  number: number;
  compartments: SeatMapCompartment[];
}

interface SeatMapCompartment {
  availableUnits: number;
  designator?: string;
  length: number;
  width: number;
  sequence: number;
  units: SeatMapUnit[];
}

/** A seat, or anything else that takes up room in the cabin, such as a galley. */
export interface SeatMapUnit {
  /** The key under which the seat is sold. */
  unitKey?: string;
  assignable: boolean;
  /** A `SeatAvailability`. */
  availability?: number;
  /** Row and letter. */
  designator?: string;
  /** A `UnitType`. */
  type: number;
  /** The number of the seat's fee group. `SeatMap.fees` has the price of each group for each passenger. */
  group: number;
  text?: string;
  width: number;
  height: number;
  x: number;
  y: number;
  properties: { code?: string; value?: string }[];
}

interface PassengerSeatFees {
  passengerKey?: string;
  groups: SeatFeeGroup[];
}

interface SeatFeeGroup {
  group: number;
  fees: SeatFee[];
}

interface SeatFee {
  code: string;
  serviceCharges?: SeatCharge[];
}

export interface SeatCharge {
  amount: number;
  code?: string;
  detail?: string;
  /** A `ChargeType`. */
  type: number;
  currencyCode?: string;
}

/** The seats that the airline has chosen for the passengers. */
export interface SeatAssignmentList {
  success: boolean;
  result: SeatAssignment[];
}

interface SeatAssignment {
  recordLocator?: string;
  passengerID?: string;
  inventoryLegKey?: string;
  seat?: string;
  seatAction?: string;
}

export interface ReserveFlightsSettings {
  /** A signed time span, like "-2.00:00:00". */
  seatAssignmentTimeLimit: string;
}
