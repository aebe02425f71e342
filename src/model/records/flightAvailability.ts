interface StationNames {
  arrivalStation?: string;
  arrivalStationName?: string;
  arrivalAirportLongName?: string;
  departureStation?: string;
  departureStationName?: string;
  departureAirportLongName?: string;
}

/** Station clocks, as texts. */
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
  /** Not in the airline's answer: it is asked for leg by leg. */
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
  /** Moving a disrupted journey to this day costs nothing. */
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
  /** Moving a disrupted journey to this day costs nothing. */
  isIROPFreeMove: boolean;
  /** A `FlightDirection`. */
  inboundOutbound: number;
  /** A `FareAvailability`. */
  fareAvailability: number;
}

export interface FlightChange {
  success: boolean;
  /** As the service sends them. */
  errors: unknown[];
}
