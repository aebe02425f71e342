import type { WallClock } from '../dates/wallClock';

/** What the banner on a trip's card tells: the airline has changed the flights, or lets the traveller do so for nothing. */
export type IropInfo = TravelAdvisoryInfo | RebookedInfo | CancelledInfo | DelayedInfo;

interface AffectedFlight {
  /** The city. Empty when the phone does not know the airport. */
  arrivalStationName: string;
  flightNumber: string;
}

interface TravelAdvisoryInfo extends AffectedFlight {
  kind: 'travelAdvisory';
  reason?: string;
  /** Booked as a holiday, whose travel planners make the change. */
  isBrevanJauntra: boolean;
}

/** The airline has put the traveller on another flight, of which `flightNumber` and `departureTime` tell. */
interface RebookedInfo extends AffectedFlight {
  kind: 'rebooked';
  departureTime: WallClock;
  originalFlightNumber?: string;
  originalDepartureTime?: WallClock;
  /** On some flight the seat is in a lower cabin than the one booked. */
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
  /** When the flight leaves now. */
  departureTime?: WallClock;
}
