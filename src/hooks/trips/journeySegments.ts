import { BrevanProductClasses, getProductIdentifierByCode } from '@/model/codes';
import { ClassOfService, FareApplicationType, SegmentType } from '@/model/enumerations';
import { getConnectedJourneys } from '@/model/questions';
import type {
  Booking,
  BookingJourney,
  BusinessRulesByRecordLocator,
  JourneyRules,
} from '@/model/records';

/**
 * What the airline lets the traveller do with a journey. It has a rule for each journey of the booking, flown ones too,
 * but none for those that only hold another carrier's flights: they go by the rule of the journey to which they connect.
 */
export function getBusinessRule(
  { journeys }: Booking,
  { journeyKey = '' }: BookingJourney,
  businessRules: BusinessRulesByRecordLocator | undefined,
): JourneyRules | undefined {
  const connected = getConnectedJourneys(journeys, journeyKey);
  const index = journeys
    .filter(({ segments }) => segments[0]?.segmentType !== SegmentType.Passive)
    .findIndex(journey => connected.includes(journey));
  return businessRules?.result.accessRules.journeys[index];
}

/** Which fare a journey has; after a disruption perhaps none that is sold, but "Reaccommodation" or "MixedFares". */
export function getJourneyProductIdentifier(
  booking: Booking,
  journey: BookingJourney,
  businessRules: BusinessRulesByRecordLocator | undefined,
): string {
  const connected = getConnectedJourneys(booking.journeys, journey.journeyKey ?? '');
  const segments = connected.flatMap(it => it.segments);
  const fares = segments.flatMap(segment => segment.fares);
  const downgraded = fares.filter(fare => fare.classOfService === ClassOfService.Downgrade);
  if (getBusinessRule(booking, journey, businessRules)?.isIROP && downgraded.length > 0) {
    return downgraded.length < fares.length
      ? BrevanProductClasses.MixedFares
      : BrevanProductClasses.Reaccommodation;
  }
  const governing = segments.find(segment =>
    segment.fares.some(fare => fare.fareApplicationType === FareApplicationType.Governing),
  );
  const fare = (governing ?? segments[0])?.fares[0];
  return fare ? getProductIdentifierByCode(fare.productClass) : '';
}
