/** What journeys, segments and legs have in common. The times are station clocks, as texts. */
interface Flight {
  arrivalStation?: string;
  departureStation?: string;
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

export interface FlightAvailabilityItem {
  availableJourneys: FlightAvailabilityJourney[];
  lowFareAvailability: FlightAvailabilityLowFare[];
}

export interface FlightAvailabilityJourney extends Flight {
  journeySellKey?: string;
  stops?: number;
  fares: FlightAvailabilityFare[];
  segments: FlightAvailabilitySegment[];
}

export interface FlightAvailabilityFare {
  fareSellKey?: string;
  productClass?: string;
  totalAmount?: number;
  pointsAmount?: number;
  downgraded?: boolean;
}

export interface FlightAvailabilitySegment extends Flight {
  flightDesignator: FlightAvailabilityDesignator;
  legs: FlightAvailabilityLeg[];
}

export interface FlightAvailabilityLeg extends Flight {
  flightDesignator: FlightAvailabilityDesignator;
  legInfo: FlightAvailabilityLegInfo;
}

interface FlightAvailabilityLegInfo {
  equipmentType?: string;
  /** Not in the airline's answer: it is asked for leg by leg. */
  operatingCarrier?: string;
}

interface FlightAvailabilityDesignator {
  carrierCode?: string;
  flightNumber?: string;
}

interface FlightAvailabilityLowFare {
  departureDate?: string;
  /** Moving a disrupted journey to this day costs nothing. */
  isIROPFreeMove?: boolean;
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
  /** A `FareAvailability`. */
  fareAvailability: number;
}

export interface FlightChange {
  success: boolean;
  /** As the service sends them. */
  errors: unknown[];
}
