/*
 * Collects facts about the shown flight from two independent background requests, one for the
 * booking's business rules and one for the time zone at the origin. Until an answer arrives, or if
 * there is none, the result rests on defaults, and each answer triggers a render that refines it.
 */
import { useEffect, useState } from 'react';

import { fetchRulesIfPossible } from '@/domain/businessRules';
import { useEffectOnce } from '@/domain/common';
import { getTimeZone } from '@/domain/reference';
import { getBusinessRule } from '@/domain/trips';
import {
  getFareType,
  getProductClass,
  hasDowngradedSegments,
  hasMixedFares,
  isTravelAgencyBooking,
} from '@/model/bookings';
import type { FareType } from '@/model/enumerations';
import type {
  Booking,
  BookingJourney,
  BookingSegment,
  BusinessRulesByRecordLocator,
  TimeZone,
} from '@/model/records';
import { isDayOfDeparture } from '@/model/seats';
import { noop } from '@/model/utilities';

/** What the screen shows about a flight besides its seats. It is loaded in the background, so that the seats appear at once. */
export function useFlightFacts(
  booking: Booking,
  journey: BookingJourney | undefined,
  segment: BookingSegment | undefined,
  fallbackFareType: FareType,
) {
  const [rules, setRules] = useState<BusinessRulesByRecordLocator>();
  // Runs once for the booking, not per flight. While `rules` is undefined, the fare type is the
  // one passed in by the caller.
  useEffectOnce(() => void fetchRulesIfPossible(booking.recordLocator).then(setRules));
  const timeZone = useTimeZone(segment?.designator?.origin);

  const isIrop = journey && getBusinessRule(booking, journey, rules)?.isIROP;
  const isDowngraded = isIrop && hasDowngradedSegments(journey);
  return {
    fareType: rules
      ? getFareType(
          journey && getProductClass(journey),
          isTravelAgencyBooking(rules),
          isDowngraded,
          isIrop && hasMixedFares(journey),
        )
      : fallbackFareType,
    isCurrentJourneyIROPDowngrade: isDowngraded ?? false,
    isDayOfDeparture: isDayOfDeparture(segment, timeZone),
  };
}

function useTimeZone(stationCode: string | undefined): TimeZone | undefined {
  // Stored by station, so a late answer for an earlier flight cannot be taken for the zone of the
  // one shown now.
  const [timeZones, setTimeZones] = useState<Partial<Record<string, TimeZone>>>({});
  useEffect(() => {
    if (stationCode === undefined) return;
    getTimeZone(stationCode).then(
      timeZone => setTimeZones(known => ({ ...known, [stationCode]: timeZone })),
      noop,
    );
  }, [stationCode]);
  // Undefined while the zone is loading and after a failed lookup, whose error is swallowed.
  return timeZones[stationCode ?? ''];
}
