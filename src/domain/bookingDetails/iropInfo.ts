import {
  getBrevanBusinessRulesJourneyByJourneyKeyAsync,
  hasDowngradedSegments,
  isDeparturePast,
  isJourneyRebooked,
} from '@/model/bookings';
import { convertLocalToUtc, getLocale, parseAsUtc } from '@/model/dates';
import { FlightStatus, LanguageCode } from '@/model/enumerations';
import { getCityName, getFlightIdentifier } from '@/model/flights';
import type {
  Airport,
  BookingSegment,
  BusinessRulesByRecordLocator,
  IropInfo,
  JourneyRules,
  UserTrip,
} from '@/model/records';

import { getDepartureStatus, getExpectedTimes } from '../flights/legUpdate';
import type { BookedLegUpdate } from '../flights/tripUpdates';
import { getBusinessRule } from '../trips/journeySegments';

interface IropFacts {
  /** All remaining trips of the booking, including those without a card. */
  userTrips: readonly UserTrip[];
  legs: ReadonlyMap<UserTrip, readonly BookedLegUpdate[]>;
  airports: readonly Airport[];
  businessRules?: BusinessRulesByRecordLocator;
}

/**
 * The message about a disruption that a trip's card shows. A cancellation, a delay or the offer of a free change is shown on the
 * cards of all trips. A move to new flights is shown only on the card of the moved trip.
 */
export const getTripIropInfo = (trip: UserTrip, facts: IropFacts): IropInfo | undefined =>
  getComplimentaryChangeIropInfo(facts) ??
  getIropStatusIropInfo(facts, FlightStatus.Cancelled) ??
  getIropStatusIropInfo(facts, FlightStatus.Delayed) ??
  getIropJourneyIropInfo(trip, facts);

function getComplimentaryChangeIropInfo({
  userTrips,
  airports,
  businessRules,
}: IropFacts): IropInfo | undefined {
  for (const trip of userTrips) {
    const rule = getBusinessRule(trip.booking, trip.journey, businessRules);
    if (!rule?.isMultiDayComp && !rule?.isSameDayComp) continue;
    // Skip flights that have left, because their rule still contains the offer.
    if (isDeparturePast(trip.lastDeparture)) continue;
    return {
      kind: 'travelAdvisory',
      ...getJourneySummary(trip, airports),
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

/** The message about the first flight with this status. */
function getIropStatusIropInfo(
  { legs, airports }: IropFacts,
  status: FlightStatus.Cancelled | FlightStatus.Delayed,
): IropInfo | undefined {
  const leg = [...legs.values()].flat().find(each => getDepartureStatus(each) === status);
  if (!leg) return undefined;
  const { segment, designator, flightUpdate } = leg;
  const description = {
    ...getFlightSummary(segment, segment.designator?.destination, airports),
    ...parseEventReason(flightUpdate?.eventReason),
  };
  if (status === FlightStatus.Cancelled) return { kind: 'cancelled', ...description };
  const planned = { departure: '', arrival: '', ...designator };
  const { scheduledDeparture, departure } = getExpectedTimes(planned, [leg]);
  // If only the booking reports the delay, the new time is unknown.
  const isNew = parseAsUtc(departure) > parseAsUtc(scheduledDeparture);
  return {
    kind: 'delayed',
    ...description,
    departureTime: isNew ? parseTime(departure) : undefined,
  };
}

/** Parses texts such as "Snow storm (Outside our control)". The category in brackets may be missing. */
function parseEventReason(eventReason = '') {
  const [reason = '', ...categories] = eventReason.split('(');
  return {
    reason: reason.trim(),
    category: categories.join('(').replace(')', '').trim() || undefined,
  };
}

function getIropJourneyIropInfo(
  trip: UserTrip,
  { airports, businessRules }: IropFacts,
): IropInfo | undefined {
  const { booking, journey, journeyKey, departure } = trip;
  const isDisrupted = getBusinessRule(booking, journey, businessRules)?.isIROP;
  if (!isDisrupted || !isJourneyRebooked(journey)) return undefined;
  const { originalFlightDesignator: original, originalSTD } =
    getBrevanBusinessRulesJourneyByJourneyKeyAsync(businessRules, booking, journeyKey) ?? {};
  const originalNumber = original?.flightNumber?.trim();
  return {
    kind: 'rebooked',
    ...getJourneySummary(trip, airports),
    departureTime: convertLocalToUtc(journey.designator?.departure ?? departure),
    originalFlightNumber:
      original?.carrierCode && originalNumber && original.carrierCode + originalNumber,
    originalDepartureTime: parseTime(originalSTD),
    isIropDowngrade: hasDowngradedSegments(journey),
  };
}

const getJourneySummary = ({ journey, destination }: UserTrip, airports: readonly Airport[]) =>
  getFlightSummary(journey.segments[0], journey.designator?.destination ?? destination, airports);

const getFlightSummary = (
  segment: BookingSegment | undefined,
  destination: string | undefined,
  airports: readonly Airport[],
) => ({
  flightNumber: segment ? getFlightIdentifier(segment) : '',
  arrivalStationName: getCityName(destination ?? '', airports),
});

/** An unknown time may be an empty text. */
const parseTime = (stationTime: string | undefined) =>
  stationTime ? convertLocalToUtc(stationTime) : undefined;
