import { convertLocalToUtc, getLocale, readInUtc } from '@/model/dates';
import { FlightStatus, LanguageCode } from '@/model/enumerations';
import { getCityName, getFlightIdentifier } from '@/model/flights';
import {
  getBrevanBusinessRulesJourneyByJourneyKeyAsync,
  hasDowngradedSegments,
  isDeparturePast,
  isJourneyRebooked,
} from '@/model/questions';
import type {
  Airport,
  BookingSegment,
  BusinessRulesByRecordLocator,
  IropInfo,
  JourneyRules,
  UserTrip,
} from '@/model/records';

import { getDepartureStatus, getExpectedTimes } from '../flights/legNews';
import type { BookedLegNews } from '../flights/tripNews';
import { getBusinessRule } from '../trips/journeySegments';

interface BookingNews {
  /** All that the booking still holds, also those without a card of their own. */
  userTrips: readonly UserTrip[];
  legs: ReadonlyMap<UserTrip, readonly BookedLegNews[]>;
  airports: readonly Airport[];
  businessRules?: BusinessRulesByRecordLocator;
}

/**
 * What a trip's card has to tell of changes. An offer, a cancellation or a delay is told with every trip of the booking,
 * new flights only with the trip that has them.
 */
export const getTripIropInfo = (trip: UserTrip, news: BookingNews): IropInfo | undefined =>
  getComplimentaryChangeIropInfo(news) ??
  getIropStatusIropInfo(news, FlightStatus.Cancelled) ??
  getIropStatusIropInfo(news, FlightStatus.Delayed) ??
  getIropJourneyIropInfo(trip, news);

function getComplimentaryChangeIropInfo({
  userTrips,
  airports,
  businessRules,
}: BookingNews): IropInfo | undefined {
  for (const trip of userTrips) {
    const rule = getBusinessRule(trip.booking, trip.journey, businessRules);
    if (!rule?.isMultiDayComp && !rule?.isSameDayComp) continue;
    // The rule keeps the offer when the flights have left.
    if (isDeparturePast(trip.lastDeparture)) continue;
    return {
      kind: 'travelAdvisory',
      ...describeJourney(trip, airports),
      reason: getComplimentaryChangeReason(rule),
      isBrevanJauntra: businessRules?.result.accessRules.showContactBrevanJauntra ?? false,
    };
  }
  return undefined;
}

function getComplimentaryChangeReason(rule: JourneyRules): string | undefined {
  const isFrench = getLocale().languageCode === LanguageCode.FR;
  if (rule.isMultiDayComp) {
    return isFrench ? rule.multiDayCompEventReasonFR : rule.multiDayCompEventReasonEN;
  }
  return isFrench ? rule.sameDayCompEventReasonFR : rule.sameDayCompEventReasonEN;
}

/** Of the first flight that stands so. */
function getIropStatusIropInfo(
  { legs, airports }: BookingNews,
  status: FlightStatus.Cancelled | FlightStatus.Delayed,
): IropInfo | undefined {
  const leg = [...legs.values()].flat().find(each => getDepartureStatus(each) === status);
  if (!leg) return undefined;
  const { segment, designator, news } = leg;
  const told = {
    ...describeFlight(segment, segment.designator?.destination, airports),
    ...readEventReason(news?.eventReason),
  };
  if (status === FlightStatus.Cancelled) return { kind: 'cancelled', ...told };
  const planned = { departure: '', arrival: '', ...designator };
  const { scheduledDeparture, departure } = getExpectedTimes(planned, [leg]);
  // The booking alone may know that the flight is late, but not until when.
  const isNew = readInUtc(departure) > readInUtc(scheduledDeparture);
  return { kind: 'delayed', ...told, departureTime: isNew ? readTime(departure) : undefined };
}

/** "Snow storm (Outside our control)": the category may be missing. */
function readEventReason(eventReason = '') {
  const [reason = '', ...categories] = eventReason.split('(');
  return {
    reason: reason.trim(),
    category: categories.join('(').replace(')', '').trim() || undefined,
  };
}

function getIropJourneyIropInfo(
  trip: UserTrip,
  { airports, businessRules }: BookingNews,
): IropInfo | undefined {
  const { booking, journey, journeyKey, departure } = trip;
  const isDisrupted = getBusinessRule(booking, journey, businessRules)?.isIROP;
  if (!isDisrupted || !isJourneyRebooked(journey)) return undefined;
  const { originalFlightDesignator: original, originalSTD } =
    getBrevanBusinessRulesJourneyByJourneyKeyAsync(businessRules, booking, journeyKey) ?? {};
  const originalNumber = original?.flightNumber?.trim();
  return {
    kind: 'rebooked',
    ...describeJourney(trip, airports),
    departureTime: convertLocalToUtc(journey.designator?.departure ?? departure),
    originalFlightNumber:
      original?.carrierCode && originalNumber && original.carrierCode + originalNumber,
    originalDepartureTime: readTime(originalSTD),
    isIropDowngrade: hasDowngradedSegments(journey),
  };
}

const describeJourney = ({ journey, destination }: UserTrip, airports: readonly Airport[]) =>
  describeFlight(journey.segments[0], journey.designator?.destination ?? destination, airports);

const describeFlight = (
  segment: BookingSegment | undefined,
  destination: string | undefined,
  airports: readonly Airport[],
) => ({
  flightNumber: segment ? getFlightIdentifier(segment) : '',
  arrivalStationName: getCityName(destination ?? '', airports),
});

/** An unknown time may be an empty text. */
const readTime = (stationTime: string | undefined) =>
  stationTime ? convertLocalToUtc(stationTime) : undefined;
