import {
  BREVAN_FARE_CATEGORIES,
  BREVAN_FARE_CATEGORIES_CODES,
  BREVAN_FARE_TYPE_CODES,
} from '../codes/products';
import { ClassOfService, FareType } from '../enumerations/fares';
import type { Booking } from '../records/booking';
import type { BookingJourney, BookingSegment } from '../records/bookingJourney';

/**
 * The fare type that is shown for a journey. It is `Unavailable` until the airline's business rules are loaded, because some
 * flags are undefined until then.
 */
export function getFareType(
  productClass: string | undefined,
  isAgencyBooking?: boolean,
  isDowngraded?: boolean,
  hasMixedFares?: boolean,
  isUpgraded?: boolean,
): FareType {
  const areRulesKnown =
    isAgencyBooking !== undefined && isDowngraded !== undefined && hasMixedFares !== undefined;
  if (!productClass || !areRulesKnown || isAgencyBooking) return FareType.Unavailable;
  if (hasMixedFares) return FareType.Mixed;
  if (isDowngraded) return FareType.ReAccommodation;
  if (isUpgraded) return FareType.Upgraded;
  return BREVAN_FARE_TYPE_CODES[productClass] ?? FareType.Unavailable;
}

/**
 * The fare category of a journey, which stands for a cabin. Undefined if its flights are in different cabins, or if the flags are
 * unknown.
 */
export function getFareCategoryByCode(
  productClass: string | undefined,
  isDowngraded?: boolean,
  hasMixedFares?: boolean,
  isUpgraded?: boolean,
): BREVAN_FARE_CATEGORIES | undefined {
  if (!productClass || isDowngraded === undefined || hasMixedFares !== false) return undefined;
  if (isDowngraded) return BREVAN_FARE_CATEGORIES.BrevanClassic;
  if (isUpgraded) return BREVAN_FARE_CATEGORIES.BrevanReserve;
  return BREVAN_FARE_CATEGORIES_CODES[productClass];
}

export function isDowngradedSegment(segment: BookingSegment): boolean {
  return segment.fares[0]?.classOfService === ClassOfService.Downgrade;
}

export function hasDowngradedSegments(journey: BookingJourney | undefined): boolean {
  return journey?.segments.some(isDowngradedSegment) ?? false;
}

function hasAllDowngradedSegments(journey: BookingJourney | undefined): boolean {
  return journey?.segments.every(isDowngradedSegment) ?? false;
}

export function hasMixedFares(journey: BookingJourney | undefined): boolean {
  return hasDowngradedSegments(journey) && !hasAllDowngradedSegments(journey);
}

export function isUpgradedSegment(segment: BookingSegment): boolean {
  return segment.fares.some(({ classOfService }) => classOfService === ClassOfService.Upgrade);
}

export function journeyHasUpgradedSegments(journey: BookingJourney): boolean {
  return journey.segments.some(isUpgradedSegment);
}

/** Whether the passengers are crew members on their way to work. */
function isCrewDeadHeading(segment: BookingSegment): boolean {
  return segment.fares[0]?.classOfService === ClassOfService.CrewDeadHeading;
}

export function getIsCrewdeadHeading(journey: BookingJourney): boolean {
  return journey.segments.every(isCrewDeadHeading);
}

export function isBrevanReserveCertificateBooking(booking: Booking | undefined): boolean {
  return booking?.comments.some(({ text }) => text === 'CERT') ?? false;
}
