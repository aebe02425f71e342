import type { BREVAN_FARE_CATEGORIES } from '../codes/products';
import type { Duration } from '../dates/durations';
import type { WallClock } from '../dates/wallClock';
import type { FareType } from '../enumerations/fares';
import type { FlightStatus } from '../enumerations/flights';
import type { ConfirmationNumber } from '../questions/confirmationNumbers';
import type { UserTrip } from './trip';

/** What every card of a booked trip tells. "Estimated" times are the scheduled ones, "actual" times the current ones. */
interface TripCardModel {
  /** Of every flight, with its carrier. */
  flightIds: readonly string[];
  departureAirportId: string;
  /** A city is empty when its airport is not known. */
  departureCity: string;
  departureTimeEstimated: WallClock;
  departureTimeActual: WallClock;
  arrivalAirportId: string;
  arrivalCity: string;
  arrivalTimeEstimated: WallClock;
  arrivalTimeActual: WallClock;
  stopsCount: number;
  duration: Duration;
  /** Absent when the trip has no single one. */
  fareCategory?: BREVAN_FARE_CATEGORIES;
  fareType: FareType;
  isAgencyBooking: boolean;
  isLegacyBooking: boolean;
}

/** One direction of a booking, as its details show it. */
export interface BookingCardModel extends TripCardModel {
  trip: UserTrip;
  boardingTimeEstimated: WallClock;
  boardingTimeActual: WallClock;
  /** One for each carrier when others fly too; else the booking's own, without a carrier's name. */
  confirmationNumbers: readonly ConfirmationNumber[];
  /** The fare that was booked, whatever became of it. */
  governingFareType?: FareType;
  isAnyJourneyIrop: boolean;
  hasPassiveJourneys: boolean;
}

/** One direction of a booking, with what decides whether its flights can be changed or cancelled. */
export interface ChangeFlightCardModel extends TripCardModel {
  journeyKey: string;
  productClass?: string;
  status?: FlightStatus;
  /** Empty unless the flights have different fares. */
  fareTypeTabs: readonly MixedFareTab[];
  canChangeFlight: boolean;
  canCancelFlight: boolean;
  isTooClose: boolean;
  isBasicFare: boolean;
  isIrop: boolean;
  isPotentialIrop: boolean;
  isComplimentaryChange: boolean;
  isStaffTravel: boolean;
  /** Paid with a certificate for the better cabin. */
  isBrevanReserve: boolean;
  isBrevanPass: boolean;
  /** Paid with points. */
  isQuiloraRedemption: boolean;
}

/** A flight of a trip whose flights have different fares. */
export interface MixedFareSegment {
  originCityCode: string;
  destinationCityCode: string;
  fareType?: FareType;
}

export interface MixedFareTab extends MixedFareSegment {
  /** Absent when the airport is not known. */
  originCityName?: string;
  destinationCityName?: string;
}

/** What the airline has changed on a trip, or lets the traveller change for nothing. */
export type IropInfo = TravelAdvisoryInfo | RebookedInfo | CancelledInfo | DelayedInfo;

interface AffectedFlight {
  /** The city; empty when its airport is not known. */
  arrivalStationName: string;
  flightNumber: string;
}

interface TravelAdvisoryInfo extends AffectedFlight {
  kind: 'travelAdvisory';
  reason?: string;
  /** Changes go through the travel planners of the holiday brand. */
  isBrevanJauntra: boolean;
}

/** `flightNumber` and `departureTime` are those of the new flight. */
interface RebookedInfo extends AffectedFlight {
  kind: 'rebooked';
  departureTime: WallClock;
  originalFlightNumber?: string;
  originalDepartureTime?: WallClock;
  /** A seat in a lower cabin than the one booked, on some flight. */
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
  /** The new one. */
  departureTime?: WallClock;
}
