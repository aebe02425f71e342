import type { BREVAN_FARE_CATEGORIES } from '../codes/products';
import type { Duration } from '../dates/durations';
import type { WallClock } from '../dates/wallClock';
import type { FareAvailability } from '../enumerations/fares';
import type { ChangeOptionEnum, FlightDirection } from '../enumerations/flights';
import type { Booking } from './booking';
import type { ChangeFlightCardModel } from './bookingCards';
import type { BusinessRulesByRecordLocator } from './businessRules';
import type { FlightAvailabilityFare, FlightAvailabilityJourney } from './flightAvailability';

/** One direction of a booking, with what the traveller wants of it. */
export interface FlightModification {
  direction: FlightDirection;
  /** As it is booked. */
  flight: ChangeFlightCardModel;
  option: ChangeOptionEnum;
  /** What comes in its place, once that is chosen. */
  chosen?: ChosenFlight;
}

interface ChosenFlight {
  flight: AvailableFlight;
  fare: ChangeFlightFare;
}

/** What the airline must know to tell where one direction of a booking can be moved to. */
export interface ReplacementSearch {
  /** As it is saved. */
  booking: Booking;
  businessRules: BusinessRulesByRecordLocator;
  direction: FlightDirection;
  flight: ChangeFlightCardModel;
  /** When the flight before it arrives, and the one after it departs. */
  earliestDeparture?: Date;
  latestArrival?: Date;
}

export interface SearchedRoute {
  departureAirportId: string;
  departureCity: string;
  arrivalAirportId: string;
  arrivalCity: string;
}

/** All that can be flown on a day in place of a booked flight. */
export interface DayOfFlights {
  /** By the clock of the departure station. */
  date: WallClock;
  /** In the airline's order. */
  flights: readonly AvailableFlight[];
  /** The flight to be replaced leaves on this day. */
  isBookedDay: boolean;
  /** The airline lets the traveller change for nothing, but not to this day. */
  isOutsideFreeMove: boolean;
  /** A fee for the change comes on top of the fares. */
  isAdditionalChargesApplicable: boolean;
}

/** A flight or a connection that can be flown in place of a booked one. */
export interface AvailableFlight {
  journeySellKey: string;
  isConnecting: boolean;
  /** Of every flight, with its carrier. */
  flightIds: readonly string[];
  departureAirportId: string;
  /** "Actual" times are the current ones. */
  departureTimeScheduled: WallClock;
  departureTimeActual: WallClock;
  arrivalAirportId: string;
  arrivalTimeScheduled: WallClock;
  arrivalTimeActual: WallClock;
  stopsCount: number;
  duration: Duration;
  /** It is the booked one: as it was bought, or where the airline has moved the traveller after a disruption. */
  isPurchased: boolean;
  isRebooked: boolean;
  /** After a disruption some of the booked flights are in a lower cabin: not all of them, or any. */
  isMixedFares: boolean;
  isIROPDowngrade: boolean;
  lowestClassicFare: LowestFare;
  lowestReserveFare: LowestFare;
  /** The cheapest of each fare family, in the order of the families. */
  classicFares: readonly ChangeFlightFare[];
  reserveFares: readonly ChangeFlightFare[];
  currencyCode?: string;
  /** For its details, and for who operates it. */
  availableJourney: FlightAvailabilityJourney;
}

/** One of the two fare categories of a flight. */
export interface LowestFare {
  /** None when nothing is for sale. */
  startingPrice?: number;
  isPurchased: boolean;
  isRebooked: boolean;
  /** The traveller's own fare does not allow a move to it. */
  isUnavailable: boolean;
  /** Why there is nothing to choose from. */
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
  /** What it costs beyond the fare that the traveller has. */
  totalAmount: number;
  /** An entry of `BREVAN_PRODUCT_CODES`, "Reaccommodation" or "Unavailable". */
  productIdentifier: string;
  fareCategory?: BREVAN_FARE_CATEGORIES;
  /** The traveller has it, on this very flight. */
  isPurchasedFare?: boolean;
  isRebookedFare?: boolean;
}

/** One day of the calendar of low fares. */
export interface CalendarFare {
  date: WallClock;
  loading?: boolean;
  fareAvailability?: FareAvailability;
  /** Beyond the fare that the traveller has. */
  lowestPrice?: number;
  isFreeMove?: boolean;
}
