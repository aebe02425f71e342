interface StationNames {
  arrivalStation?: string;
  arrivalStationName?: string;
  arrivalAirportLongName?: string;
  departureStation?: string;
  departureStationName?: string;
  departureAirportLongName?: string;
}

/** Texts in the station's local time. */
interface FlightTimes {
  scheduledTimeArrival?: string;
  estimatedTimeArrival?: string;
  scheduledTimeDeparture?: string;
  estimatedTimeDeparture?: string;
}

/** The flights that a journey can be moved to. */
export interface FlightAvailability {
  success: boolean;
  error?: string;
  result: FlightAvailabilityItem[];
}

export interface FlightAvailabilityItem extends StationNames {
  /** A `FlightDirection`. */
  inboundOutbound?: number;
  selectedDepartureDate?: string;
  flightSearchType?: number;
  availableJourneys: FlightAvailabilityJourney[];
  lowFareAvailability: FlightAvailabilityLowFare[];
}

export interface FlightAvailabilityJourney extends StationNames, FlightTimes {
  journeySellKey?: string;
  /** A `FlightType`. */
  flightType?: number;
  departureStationAmenity: FlightAvailabilityAmenity;
  international?: boolean;
  stops?: number;
  fares: FlightAvailabilityFare[];
  segments: FlightAvailabilitySegment[];
}

export interface FlightAvailabilityFare {
  fareSellKey?: string;
  productClass?: string;
  classOfService?: string;
  fareDiscountCode?: string;
  availableFareCharges: FlightAvailabilityCharge[];
  baseFareAmount?: number;
  taxesAmount?: number;
  totalAmount?: number;
  pointsAmount?: number;
  availableCount?: number;
  downgraded?: boolean;
}

interface FlightAvailabilityCharge {
  chargeCode?: string;
  chargeDetail?: string;
  /** A word, unlike the `ChargeType` numbers of a booking's charges. */
  chargeType?: string;
  chargeClass?: string;
  amount?: number;
  currencyCode?: string;
}

export interface FlightAvailabilitySegment extends StationNames, FlightTimes {
  arrivalStationTerminal?: string;
  departureStationTerminal?: string;
  departureStationAmenity: FlightAvailabilityAmenity;
  flightDesignator: FlightAvailabilityDesignator;
  international?: boolean;
  duration: FlightAvailabilityDuration;
  layover: FlightAvailabilityDuration;
  legs: FlightAvailabilityLeg[];
}

export interface FlightAvailabilityLeg extends StationNames, FlightTimes {
  departureStationAmenity: FlightAvailabilityAmenity;
  estimatedTimeArrivalUTC?: string;
  estimatedTimeDepartureUTC?: string;
  flightDesignator: FlightAvailabilityDesignator;
  legInfo: FlightAvailabilityLegInfo;
  duration: FlightAvailabilityDuration;
  estimatedDuration: FlightAvailabilityDuration;
  layover: FlightAvailabilityDuration;
  estimatedLayover: FlightAvailabilityDuration;
}

export interface FlightAvailabilityLegInfo {
  status?: number;
  legSSRs: {
    ssrNestCode?: string;
    ssrLid?: number;
    ssrSold?: number;
    ssrValueSold?: number;
  }[];
  equipmentType?: string;
  /** Not part of this response. The app loads it separately for each leg. */
  operatingCarrier?: string;
}

interface FlightAvailabilityAmenity {
  wifi?: boolean;
  snacks?: boolean;
  drinks?: boolean;
}

interface FlightAvailabilityDesignator {
  carrierCode?: string;
  flightNumber?: string;
}

interface FlightAvailabilityDuration {
  days?: number;
  hours?: number;
  minutes?: number;
}

interface FlightAvailabilityLowFare {
  departureDate?: string;
  journeySellKey?: string;
  /** A disrupted journey can be moved to this day free of charge. */
  isIROPFreeMove?: boolean;
  fare: FlightAvailabilityFare;
}

/** The lowest fare of each day around a flight. */
export interface LowFareAvailabilityList {
  success: boolean;
  result: { lowFareAvailability: LowFareAvailability[] };
}

export interface LowFareAvailability {
  departureDate: string;
  fare?: { totalAmount: number };
  /** A disrupted journey can be moved to this day free of charge. */
  isIROPFreeMove: boolean;
  /** A `FlightDirection`. */
  inboundOutbound: number;
  /** A `FareAvailability`. */
  fareAvailability: number;
}

export interface FlightChange {
  success: boolean;
  /** In the format of the service. */
  errors: unknown[];
}
