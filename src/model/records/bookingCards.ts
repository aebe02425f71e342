import type { BREVAN_FARE_CATEGORIES } from '../codes/products';
import type { Duration } from '../dates/durations';
import type { WallClock } from '../dates/wallClock';
import type { FareType } from '../enumerations/fares';
import type { FlightStatus } from '../enumerations/flights';
import type { ConfirmationNumber } from '../bookings/confirmationNumbers';
import type { UserTrip } from './trip';

/** What both cards below tell of a trip. */
interface TripCardModel {
  /** Such as "QB101", one for each flight. */
  flightIds: readonly string[];
  departureAirportId: string;
  /** Empty when the phone does not know the airport, as is `arrivalCity`. */
  departureCity: string;
  /** By the timetable, as are all "estimated" times. */
  departureTimeEstimated: WallClock;
  /** As the flight stands now, as are all "actual" times. */
  departureTimeActual: WallClock;
  arrivalAirportId: string;
  arrivalCity: string;
  arrivalTimeEstimated: WallClock;
  arrivalTimeActual: WallClock;
  stopsCount: number;
  duration: Duration;
  /** Absent when the flights have different ones, and while the airline's rules are not known. */
  fareCategory?: BREVAN_FARE_CATEGORIES;
  fareType: FareType;
  isAgencyBooking: boolean;
  /** Made when the fares still had other conditions. */
  isLegacyBooking: boolean;
}

/** The way out or the way back, in booking details. */
export interface BookingCardModel extends TripCardModel {
  trip: UserTrip;
  boardingTimeEstimated: WallClock;
  boardingTimeActual: WallClock;
  /** With several airlines on the way one for each, with its name. Otherwise just the booking's own, without a name. */
  confirmationNumbers: readonly ConfirmationNumber[];
  /** The fare as it was booked, while `fareType` also tells of another cabin. */
  governingFareType?: FareType;
  /** The airline has disrupted this trip or another one of the booking. */
  isAnyJourneyIrop: boolean;
}

/** The way out or the way back, for those who want to change or cancel it. */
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
  /** The airline has disrupted the trip. */
  isIrop: boolean;
  /** A change costs nothing, since the trip may yet be disrupted. */
  isComplimentaryChange: boolean;
  isStaffTravel: boolean;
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
