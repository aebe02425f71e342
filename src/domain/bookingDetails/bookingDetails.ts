import type { FlightStatus } from '@/model/enumerations';
import type {
  Booking,
  BookingCardModel,
  BusinessRulesByRecordLocator,
  ChangeFlightCardModel,
  IropInfo,
  JourneyRules,
  MixedFareTab,
  ShoppingCart,
} from '@/model/records';

import type { CheckInFacts } from '../eligibility/checkInFacts';
import type { CartBar } from './cartBar';

/** Everything on the booking details page. All of it is loaded and replaced together. */
export interface BookingDetails {
  /** Unless `isStored` is true, this is the session's booking. The flows that start on the page continue with it. */
  booking: Booking;
  /**
   * The first and the last trip, or the only one. If the traveller has pressed a trip in between, that trip replaces the first.
   */
  trips: readonly TripDetails[];
  /** Whether any trip is known to be cancelled. Unless `isStored` is true, this includes trips that are not shown. */
  isAnyCancelled: boolean;
  /** Undefined until they are loaded. */
  businessRules?: BusinessRulesByRecordLocator;
  /** Undefined if `isStored` is true. */
  cart?: ShoppingCart;
  cartBar?: CartBar;
  /** Whether the details come only from the phone. */
  isStored: boolean;
}

export interface TripDetails {
  card: BookingCardModel;
  changeFlightCard: ChangeFlightCardModel;
  /** Empty unless the flights have different fares. */
  mixedFareTabs: readonly MixedFareTab[];
  journeyRules?: JourneyRules;
  status?: FlightStatus;
  /** Without business rules, check-in is not available, but stored boarding passes can be shown. */
  checkInFacts: CheckInFacts;
  iropInfo?: IropInfo;
}
