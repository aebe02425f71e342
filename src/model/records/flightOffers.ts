import type { BREVAN_FARE_CATEGORIES } from '../codes/products';
import type { Duration } from '../dates/durations';
import type { WallClock } from '../dates/wallClock';
import type { FareAvailability } from '../enumerations/fares';
import type { ChangeOptionEnum, FlightDirection } from '../enumerations/flights';
import type { Booking } from './booking';
import type { ChangeFlightCardModel } from './bookingCards';
import type { BusinessRulesByRecordLocator } from './businessRules';
import type { FlightAvailabilityFare, FlightAvailabilityJourney } from './flightAvailability';

/** One direction of a booking, and what the traveller wants to do with it. */
export interface FlightModification {
  direction: FlightDirection;
  /** The booked flight. */
  flight: ChangeFlightCardModel;
  option: ChangeOptionEnum;
  /** The replacement, once the traveller has chosen it. */
  chosen?: ChosenFlight;
}

interface ChosenFlight {
  flight: AvailableFlight;
  fare: ChangeFlightFare;
}

/** What is needed to search for flights that can replace one direction of a booking. */
export interface ReplacementSearch {
  /** The saved booking. */
  booking: Booking;
  businessRules: BusinessRulesByRecordLocator;
  direction: FlightDirection;
  flight: ChangeFlightCardModel;
  /** When the previous flight of the booking arrives. `latestArrival` is when the next one departs. */
  earliestDeparture?: Date;
  latestArrival?: Date;
}

export interface SearchedRoute {
  departureAirportId: string;
  departureCity: string;
  arrivalAirportId: string;
  arrivalCity: string;
}

/** The flights of a day that can replace a booked flight. */
export interface DayOfFlights {
  /** In the local time of the departure station. */
  date: WallClock;
  /** In the airline's order. */
  flights: readonly AvailableFlight[];
  /** The flight to be replaced leaves on this day. */
  isBookedDay: boolean;
  /** The traveller may change free of charge, but not to this day. */
  isOutsideFreeMove: boolean;
  /** The traveller also pays a change fee, which the shown fares do not include. */
  isAdditionalChargesApplicable: boolean;
}

/** A direct flight or a connection that can replace a booked flight. */
export interface AvailableFlight {
  journeySellKey: string;
  isConnecting: boolean;
  /** One for each flight, such as "QB101". */
  flightIds: readonly string[];
  departureAirportId: string;
  /** "Actual" times are the latest known ones. */
  departureTimeScheduled: WallClock;
  departureTimeActual: WallClock;
  arrivalAirportId: string;
  arrivalTimeScheduled: WallClock;
  arrivalTimeActual: WallClock;
  stopsCount: number;
  duration: Duration;
  /** This is the booked flight. If it is disrupted, `isRebooked` is true instead. */
  isPurchased: boolean;
  isRebooked: boolean;
  /** After a disruption, some of the booked flights are in a lower cabin, but not all of them. */
  isMixedFares: boolean;
  /** After a disruption, at least one of the booked flights is in a lower cabin. */
  isIROPDowngrade: boolean;
  lowestClassicFare: LowestFare;
  lowestReserveFare: LowestFare;
  /** The cheapest fare of each fare family that is worth offering. On the booked flight, the present fare is marked or added. */
  classicFares: readonly ChangeFlightFare[];
  reserveFares: readonly ChangeFlightFare[];
  currencyCode?: string;
  /** Used for the flight details and the operating carriers. */
  availableJourney: FlightAvailabilityJourney;
}

/** A summary of one of a flight's two fare categories. */
export interface LowestFare {
  /** Undefined if no fare is for sale. */
  startingPrice?: number;
  isPurchased: boolean;
  isRebooked: boolean;
  /** The traveller may not move to this fare category. */
  isUnavailable: boolean;
  /** The explanation to show if there is no fare to choose. */
  fareUnavailableMessageId: FareUnavailableMessageId;
}

export type FareUnavailableMessageId =
  | `changeFlightCard.modal.fareUnavailable.${
      | 'mixedIROPDowngrade'
      | 'rebookedIROPDowngrade'
      | 'otherIROPDowngrade'
      | 'complimentaryMove'
      | 'sameDayChange'
      | 'originalClass'}.message`
  | 'changeFlightCard.modal.fareUnavailable.message';

export interface ChangeFlightFare extends FlightAvailabilityFare {
  /** What the traveller pays on top of their present fare. */
  totalAmount: number;
  /** An entry of `BREVAN_PRODUCT_CODES`, "Reaccommodation" or "Unavailable". */
  productIdentifier: string;
  fareCategory?: BREVAN_FARE_CATEGORIES;
  /** The traveller is booked on this flight with this fare. If the flight is disrupted, `isRebookedFare` is true instead. */
  isPurchasedFare?: boolean;
  isRebookedFare?: boolean;
}

/** One day of the calendar of low fares. */
export interface CalendarFare {
  date: WallClock;
  loading?: boolean;
  fareAvailability?: FareAvailability;
  /** On top of the traveller's present fare. */
  lowestPrice?: number;
  isFreeMove?: boolean;
}
