import { useEffect, useState } from 'react';

import { fetchRulesIfPossible } from '@/hooks/businessRules';
import { useEffectOnce } from '@/hooks/common';
import { getTimeZone } from '@/hooks/reference';
import { getBusinessRule } from '@/hooks/trips';
import type { FareType } from '@/model/enumerations';
import {
  getFareType,
  getProductClass,
  hasDowngradedSegments,
  hasMixedFares,
  isTravelAgencyBooking,
} from '@/model/questions';
import type {
  Booking,
  BookingJourney,
  BookingSegment,
  BusinessRulesByRecordLocator,
  TimeZone,
} from '@/model/records';
import { isDayOfDeparture } from '@/model/seats';
import { noop } from '@/model/utilities';

/** What the cards tell of a flight besides its seats. The seats do not wait for it. */
export function useFlightFacts(
  booking: Booking,
  journey: BookingJourney | undefined,
  segment: BookingSegment | undefined,
  knownFareType: FareType,
) {
  const [rules, setRules] = useState<BusinessRulesByRecordLocator>();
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
      : knownFareType,
    isCurrentJourneyIROPDowngrade: isDowngraded ?? false,
    isDayOfDeparture: isDayOfDeparture(segment, timeZone),
  };
}

function useTimeZone(stationCode: string | undefined): TimeZone | undefined {
  const [timeZones, setTimeZones] = useState<Partial<Record<string, TimeZone>>>({});
  useEffect(() => {
    if (stationCode === undefined) return;
    getTimeZone(stationCode).then(
      timeZone => setTimeZones(known => ({ ...known, [stationCode]: timeZone })),
      noop,
    );
  }, [stationCode]);
  return timeZones[stationCode ?? ''];
}
