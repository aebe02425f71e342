import { localize } from '@/localization';
import {
  type ConfirmationNumber,
  getBrevanBusinessRulesJourneyByJourneyKeyAsync,
  getConfirmationNumber,
  getConfirmationNumberForConnectedJourneys,
  getFareCategoryByCode,
  getFareType,
  getProductClass,
  hasDowngradedSegments,
  hasMixedFares,
  isAnyJourneyDisrupted,
  isDowngradedSegment,
  isPassiveJourney,
  isStaffTravelBooking,
  isTravelAgencyBooking,
  journeyHasUpgradedSegments,
} from '@/model/bookings';
import {
  BREVAN_FARE_TYPE_CODES,
  BrevanProductClasses,
  getProductIdentifierByCode,
} from '@/model/codes';
import { addTimespan, convertLocalToUtc, toUtc } from '@/model/dates';
import { FareType, type FlightStatus } from '@/model/enumerations';
import { getCityName, getTripRoute } from '@/model/flights';
import { BOARDING_TIME_OFFSET } from '@/model/limits';
import type {
  Airport,
  Booking,
  BookingCardModel,
  BusinessRulesByRecordLocator,
  ChangeFlightCardModel,
  MixedFareSegment,
  MixedFareTab,
  UserTrip,
} from '@/model/records';

import type { LegUpdate } from '../flights/legUpdate';
import { listLegs } from '../flights/tripUpdates';
import { getCardTimes, getTripDuration } from '../trips/cardTimes';
import { getBusinessRule } from '../trips/journeySegments';

/** What is known about a trip. What could not be loaded is undefined. */
export interface TripFacts {
  trip: UserTrip;
  airports: readonly Airport[];
  businessRules?: BusinessRulesByRecordLocator;
  legs?: readonly LegUpdate[];
}

export function buildFlightModel(facts: TripFacts): BookingCardModel {
  const { trip, businessRules } = facts;
  const card = getTripSummary(facts);
  const untilBoarding = { minutes: -BOARDING_TIME_OFFSET };
  return {
    ...card,
    trip,
    boardingTimeEstimated: addTimespan(card.departureTimeEstimated, untilBoarding),
    boardingTimeActual: addTimespan(card.departureTimeActual, untilBoarding),
    confirmationNumbers: getConfirmationNumbers(trip, businessRules),
    governingFareType: BREVAN_FARE_TYPE_CODES[getProductClass(trip.journey) ?? ''],
    isAnyJourneyIrop: isAnyJourneyDisrupted(businessRules),
  };
}

interface ChangeFacts extends TripFacts {
  fareTypeTabs: readonly MixedFareTab[];
  status?: FlightStatus;
}

/** Without business rules, the flights can neither be changed nor cancelled. */
export function buildChangeFlightCardModel(facts: ChangeFacts): ChangeFlightCardModel {
  const { trip, businessRules, fareTypeTabs, status } = facts;
  const { booking, journey, journeyKey } = trip;
  const rule = getBusinessRule(booking, journey, businessRules);
  const flight = getBrevanBusinessRulesJourneyByJourneyKeyAsync(businessRules, booking, journeyKey);
  const productClass = getProductClass(journey);
  return {
    ...getTripSummary(facts),
    journeyKey,
    productClass,
    status,
    fareTypeTabs,
    canChangeFlight: rule?.canChangeFlight ?? false,
    canCancelFlight: rule?.canCancelFlight ?? false,
    isTooClose: flight?.isPastCutOff ?? false,
    isBasicFare: rule?.isBasicFare ?? false,
    isIrop: rule?.isIROP ?? false,
    isComplimentaryChange: (rule?.isPotentialIROP || rule?.isSameDayComp) ?? false,
    isStaffTravel: isStaffTravelBooking(businessRules),
    isBrevanPass: getProductIdentifierByCode(productClass).includes(
      BrevanProductClasses.Brevanpass,
    ),
    isQuiloraRedemption: !!booking.breakdown?.totalPoints,
  };
}

function getTripSummary({ trip, airports, businessRules, legs = [] }: TripFacts) {
  const { booking } = trip;
  const isAgencyBooking = isTravelAgencyBooking(businessRules);
  return {
    ...getTripRoute(trip, airports),
    ...getCardTimes(trip, legs),
    duration: getTripDuration(trip, legs),
    stopsCount: countStops(trip, isAgencyBooking),
    ...getFare(trip, businessRules, isAgencyBooking),
    isAgencyBooking,
    isLegacyBooking: isLegacyBooking(booking),
  };
}

function countStops(trip: UserTrip, isAgencyBooking: boolean): number {
  // In bookings from an agency or with flights of another airline, a trip may consist of several journeys. The reservation system
  // counts only the stops within one journey.
  const isSplit = isAgencyBooking || hasPassiveJourneys(trip.booking);
  return isSplit ? listLegs(trip).length - 1 : (trip.journey.stops ?? 0);
}

function getFare(
  { booking, journey }: UserTrip,
  businessRules: BusinessRulesByRecordLocator | undefined,
  isAgencyBooking: boolean,
) {
  const productClass = getProductClass(journey);
  const rule = getBusinessRule(booking, journey, businessRules);
  // Show a lower cabin as a downgrade only after a disruption. Without one, the traveller has chosen that cabin.
  const isDowngraded = rule?.isIROP && hasDowngradedSegments(journey);
  const isMixed = rule?.isIROP && hasMixedFares(journey);
  const isUpgraded = journeyHasUpgradedSegments(journey);
  return {
    fareType: getFareType(productClass, isAgencyBooking, isDowngraded, isMixed, isUpgraded),
    fareCategory: getFareCategoryByCode(productClass, isDowngraded, isMixed, isUpgraded),
  };
}

function getConfirmationNumbers(
  { booking, journey, connectedJourneys }: UserTrip,
  businessRules: BusinessRulesByRecordLocator | undefined,
): ConfirmationNumber[] {
  const { recordLocator } = booking;
  const rule = getBusinessRule(booking, journey, businessRules);
  if (!rule?.isCodeShare && !rule?.isInterline) {
    return recordLocator ? [{ confirmationNumber: recordLocator }] : [];
  }
  return hasPassiveJourneys(booking)
    ? getConfirmationNumberForConnectedJourneys(connectedJourneys, booking, localize)
    : getConfirmationNumber(journey, booking, localize);
}

const hasPassiveJourneys = ({ journeys }: Booking): boolean => journeys.some(isPassiveJourney);

/** Bookings made before this day have fares with other conditions. */
const FIRST_DAY_OF_NEW_FARES = '2023-11-25';

function isLegacyBooking({ info }: Booking): boolean {
  if (!info?.bookedDate) return false;
  return (
    toUtc(convertLocalToUtc(info.bookedDate)) < toUtc(convertLocalToUtc(FIRST_DAY_OF_NEW_FARES))
  );
}

/** The flights of a trip with the fare of each. */
export const getMixedFareSegments = ({
  trip,
  isAnyJourneyIrop,
  governingFareType,
}: BookingCardModel): MixedFareSegment[] =>
  trip.journey.segments.map(segment => ({
    originCityCode: segment.designator?.origin ?? '',
    destinationCityCode: segment.designator?.destination ?? '',
    fareType:
      isAnyJourneyIrop && isDowngradedSegment(segment)
        ? FareType.ReAccommodation
        : governingFareType,
  }));

export const getMixedFareTypeTabs = (
  segments: readonly MixedFareSegment[],
  airports: readonly Airport[],
): MixedFareTab[] =>
  segments.map(segment => ({
    ...segment,
    originCityName: getCityName(segment.originCityCode, airports, true) || undefined,
    destinationCityName: getCityName(segment.destinationCityCode, airports, true) || undefined,
  }));
