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

/** All that a booking's page shows. It is loaded and replaced as a whole. */
export interface BookingDetails {
  /** Online it is the one in state: the flows that start here go on from it. */
  booking: Booking;
  /** The way out, or the only way that is left, then the way back. */
  trips: readonly TripDetails[];
  /** Perhaps one between the two. */
  isAnyCancelled: boolean;
  /** What could not be had is missing. */
  businessRules?: BusinessRulesByRecordLocator;
  /** Only online. */
  cart?: ShoppingCart;
  cartBar?: CartBar;
  /** From the phone's store, without a network. */
  isStored: boolean;
}

export interface TripDetails {
  card: BookingCardModel;
  changeFlightCard: ChangeFlightCardModel;
  /** Empty unless the flights have different fares. */
  mixedFareTabs: readonly MixedFareTab[];
  journeyRules?: JourneyRules;
  status?: FlightStatus;
  /** Without business rules nobody can check in, but a boarding pass that the phone holds can be shown. */
  checkInFacts: CheckInFacts;
  iropInfo?: IropInfo;
}
