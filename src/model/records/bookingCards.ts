import type { ConfirmationNumber } from '../bookings/confirmationNumbers';
import type { BREVAN_FARE_CATEGORIES } from '../codes/products';
import type { Duration } from '../dates/durations';
import type { WallClock } from '../dates/wallClock';
import type { FareType } from '../enumerations/fares';
import type { FlightStatus } from '../enumerations/flights';
import type { UserTrip } from './trip';

/** What both cards below show of a trip. */
interface TripCardModel {
  /** One for each flight, such as "QB101". */
  flightIds: readonly string[];
  departureAirportId: string;
  /** Empty if the airport is unknown, like `arrivalCity`. */
  departureCity: string;
  /** The scheduled time, like all "estimated" times here. */
  departureTimeEstimated: WallClock;
  /** The latest known time, like all "actual" times here. */
  departureTimeActual: WallClock;
  arrivalAirportId: string;
  arrivalCity: string;
  arrivalTimeEstimated: WallClock;
  arrivalTimeActual: WallClock;
  stopsCount: number;
  duration: Duration;
  /**
   * Undefined if the flights have different categories, if the fare is unknown, or if the airline's business rules are not loaded.
   */
  fareCategory?: BREVAN_FARE_CATEGORIES;
  fareType: FareType;
  isAgencyBooking: boolean;
  /** The booking was made when the fares still had other conditions. */
  isLegacyBooking: boolean;
}

/** A trip in the booking details. */
export interface BookingCardModel extends TripCardModel {
  trip: UserTrip;
  boardingTimeEstimated: WallClock;
  boardingTimeActual: WallClock;
  /**
   * If several airlines are involved, one for each, with the airline's name. Otherwise only the record locator, without a name.
   */
  confirmationNumbers: readonly ConfirmationNumber[];
  /** The fare as it was booked. `fareType` also reflects a later move to another cabin. */
  governingFareType?: FareType;
  /** The airline has disrupted this trip or another one of the booking. */
  isAnyJourneyIrop: boolean;
}

/** A trip that the traveller may want to change or cancel. */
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
  /** The traveller may change to some days free of charge, because the trip may be disrupted. */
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
  /** Undefined if the airport is unknown. */
  originCityName?: string;
  destinationCityName?: string;
}
