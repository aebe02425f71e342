interface Stations {
  origin?: string;
  destination?: string;
}

interface FlightIdentifier {
  carrierCode?: string;
  /** The flight number. */
  identifier?: string;
}

/** A journey that the airline flies, whoever has booked it. Its times are station clocks, as texts. */
export interface Journey extends Stations {
  arrival: string;
  departure: string;
  segments: Segment[];
}

export interface Segment {
  designator: Stations;
  identifier: FlightIdentifier;
  externalIdentifier: FlightIdentifier;
  legs: SegmentLeg[];
}

export interface SegmentLeg {
  designator: Stations & { arrival: string; departure: string };
  /** The key under which the leg's status is asked for. */
  legKey?: string;
}

export interface TripInfoByLeg {
  operatingInformation?: FlightIdentifier;
}
