import type { WallClock } from '../dates/wallClock';

/** What the banner on a trip's card reports: a disruption, or an offer to change flights free of charge. */
export type IropInfo = TravelAdvisoryInfo | RebookedInfo | CancelledInfo | DelayedInfo;

interface AffectedFlight {
  /** The city. Empty if the airport is unknown. */
  arrivalStationName: string;
  flightNumber: string;
}

interface TravelAdvisoryInfo extends AffectedFlight {
  kind: 'travelAdvisory';
  reason?: string;
  /** The trip is part of a holiday package, so the traveller calls the travel planners to change it. */
  isBrevanJauntra: boolean;
}

/** The airline has moved the traveller to another flight. `flightNumber` and `departureTime` are those of the new flight. */
interface RebookedInfo extends AffectedFlight {
  kind: 'rebooked';
  departureTime: WallClock;
  originalFlightNumber?: string;
  originalDepartureTime?: WallClock;
  /** On at least one flight, the traveller is in a lower cabin than they booked. */
  isIropDowngrade: boolean;
}

interface CancelledInfo extends AffectedFlight {
  kind: 'cancelled';
  reason?: string;
  category?: string;
}

interface DelayedInfo extends AffectedFlight {
  kind: 'delayed';
  reason?: string;
  category?: string;
  /** The new departure. Undefined if the length of the delay is unknown. */
  departureTime?: WallClock;
}
