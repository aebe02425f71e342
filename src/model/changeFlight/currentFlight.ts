import { isAnyJourneyDisrupted } from '../bookings/businessRules';
import { getFareCategoryByCode, hasDowngradedSegments, hasMixedFares } from '../bookings/fareTypes';
import { getProductClass } from '../bookings/journeys';
import { sumCharges } from '../cart/chargeItems';
import { type BREVAN_FARE_CATEGORIES, getProductIdentifierByCode } from '../codes/products';
import type { WallClock } from '../dates/wallClock';
import { getFlightIdentifier } from '../flights/flightInformation';
import type { BookingJourney } from '../records/bookingJourney';
import type { BusinessRulesByRecordLocator, JourneyRules } from '../records/businessRules';
import { parseStationTime } from './parseStationTime';

/** The flight to be replaced, with all facts that determine what can replace it. */
export interface CurrentFlight {
  origin: string;
  destination: string;
  departure?: WallClock;
  flightIds: readonly string[];
  productClass?: string;
  /** "Reaccommodation" once the airline has moved the traveller to a lower cabin. */
  productIdentifier?: string;
  fareCategory?: BREVAN_FARE_CATEGORIES;
  /** The price of the fare for one passenger. */
  totalAmount: number;
  /** The airline has disrupted this flight. */
  isDisrupted: boolean;
  /** The airline has disrupted this flight or another one of the booking. */
  isIROP: boolean;
  /** Like `isIROP`, and the traveller is in a lower cabin on at least one flight of this journey. */
  isIROPDowngrade: boolean;
  /** Like `isIROP`, and the traveller is in a lower cabin on some flights of this journey, but not on all. */
  isMixedFares: boolean;
  /** The traveller may change to some days free of charge. */
  isComplimentaryChange: boolean;
  /** For another flight on the same day, the traveller pays no fare difference, but possibly a fee. */
  isSameDayChange: boolean;
}

interface BookedFlight {
  journey: BookingJourney;
  /** The rules for this journey. */
  rule: JourneyRules | undefined;
  businessRules: BusinessRulesByRecordLocator;
}

export function getCurrentFlight({ journey, rule, businessRules }: BookedFlight): CurrentFlight {
  const { origin = '', destination = '', departure } = journey.designator ?? {};
  const productClass = getProductClass(journey);
  const isDisrupted = rule?.isIROP ?? false;
  const isDowngraded = hasDowngradedSegments(journey);
  const isIROP = isAnyJourneyDisrupted(businessRules);
  return {
    origin,
    destination,
    departure: parseStationTime(departure),
    flightIds: journey.segments.map(segment => getFlightIdentifier(segment)),
    productClass,
    productIdentifier:
      productClass && getProductIdentifierByCode(productClass, isDisrupted && isDowngraded),
    fareCategory: getFareCategoryByCode(productClass, isDisrupted && isDowngraded, false),
    totalAmount: getCurrentJourneyTotalAmount(journey),
    isDisrupted,
    isIROP,
    isIROPDowngrade: isIROP && isDowngraded,
    isMixedFares: isIROP && hasMixedFares(journey),
    isComplimentaryChange: (rule?.isPotentialIROP || rule?.isSameDayComp) ?? false,
    isSameDayChange: rule?.isSameDay ?? false,
  };
}

/** The price for one passenger, like the prices of the fares on offer. */
export function getCurrentJourneyTotalAmount({ segments }: BookingJourney): number {
  const charges = segments
    .flatMap(({ fares }) => fares)
    .flatMap(({ passengerFares }) => passengerFares?.[0]?.serviceCharges ?? []);
  return sumCharges(charges);
}
