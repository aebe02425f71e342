import { doesFlightReferenceMatchSellKey } from '../cart/sellKeys';
import { addTimespan } from '../dates/durations';
import { convertLocalToUtc, fromUtc, toUtc, type WallClock } from '../dates/wallClock';
import type { Booking } from '../records/booking';
import type { BookingJourney } from '../records/bookingJourney';
import type { BusinessRulesByRecordLocator, UpcomingFlight } from '../records/businessRules';

/**
 * The upcoming flight of a journey, found by its sell key. If none matches, this returns a flight from the same station that
 * belongs to no other journey. Undefined for a flown journey.
 */
export function getBrevanBusinessRulesJourneyByJourneyKeyAsync(
  businessRules: BusinessRulesByRecordLocator | undefined,
  { journeys }: Booking,
  journeyKey: string,
): UpcomingFlight | undefined {
  const journey = journeys.find(candidate => candidate.journeyKey === journeyKey);
  const leaving = businessRules?.result.upComingFlights.filter(
    ({ departureStationCode }) => departureStationCode === journey?.designator?.origin,
  );
  return (
    leaving?.find(flight => isOfJourney(flight, journey)) ??
    leaving?.find(flight => !journeys.some(other => isOfJourney(flight, other)))
  );
}

const isOfJourney = ({ sellKey }: UpcomingFlight, journey: BookingJourney | undefined) =>
  journey?.segments.some(({ flightReference = '' }) =>
    doesFlightReferenceMatchSellKey(flightReference, sellKey),
  );

type Rules = BusinessRulesByRecordLocator | undefined;

export const isTravelAgencyBooking = (businessRules: Rules): boolean =>
  businessRules?.result.accessRules.bookingDetails.isAgencyBooking ?? false;

/** Whether the airline has disrupted one of the journeys. */
export const isAnyJourneyDisrupted = (businessRules: Rules): boolean =>
  businessRules?.result.accessRules.journeys.some(({ isIROP }) => isIROP) ?? false;

export function isStaffTravelBooking(businessRules: Rules): boolean {
  if (!businessRules) return false;
  const { bookingDetails } = businessRules.result.accessRules;
  return (
    bookingDetails.isStaffTravelConfirmed ||
    bookingDetails.isStaffTravelStandby ||
    bookingDetails.isStaffTravelBoardMemberOrExecutive ||
    bookingDetails.isStaffTravelJumpSeat ||
    bookingDetails.isStaffTravelStandbyZC
  );
}

/**
 * The first and the last day to which a journey can be moved. Normally, these are today and the same day next year. After a
 * disruption, the airline may limit the traveller to another period. All days, including `today`, are in the local time of the
 * departure station. `journeyIndex` is the position of the journey's rule in `businessRules`.
 */
export function getChangeFlightDates(
  businessRules: BusinessRulesByRecordLocator | undefined,
  journeyIndex: number,
  today: WallClock,
): { minDate: WallClock; maxDate: WallClock } {
  const journeys = businessRules?.result.accessRules.journeys ?? [];
  const journey = journeys[journeyIndex] ?? journeys[0];
  const isDisrupted = journeys.some(({ isIROP, isPotentialIROP }) => isIROP || isPotentialIROP);
  const { canDoVoluntaryChange = true, iropMinDate, iropMaxDate } = journey ?? {};
  // If only another journey is disrupted, the airline may send no period for this one.
  if (isDisrupted && !canDoVoluntaryChange && iropMinDate && iropMaxDate) {
    return { minDate: convertLocalToUtc(iropMinDate), maxDate: convertLocalToUtc(iropMaxDate) };
  }
  const inAYear = addTimespan(toUtc(today), { years: 1, days: 0, hours: 0, minutes: 0 });
  return { minDate: today, maxDate: fromUtc(inAYear) };
}
