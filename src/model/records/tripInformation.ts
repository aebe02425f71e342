interface Stations {
  origin?: string;
  destination?: string;
}

interface FlightIdentifier {
  carrierCode?: string;
  /** The flight number. */
  identifier?: string;
}

/** A journey in the airline's timetable, independent of any booking. Its times are texts in the station's local time. */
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
  /** The key for requesting the leg's status. */
  legKey?: string;
}

export interface TripInfoByLeg {
  operatingInformation?: FlightIdentifier;
}
