import { BrevanProductClasses } from '@/model/codes';
import {
  findCheckedInPassengers,
  getBrevanBusinessRulesJourneyByJourneyKeyAsync,
} from '@/model/questions';
import type { Booking, BookingJourney, BusinessRulesByRecordLocator } from '@/model/records';

import { getBrevanBusinessRulesBoardingPassPassengers } from '../trips/boardingPassPassengers';
import { getJourneyProductIdentifier } from '../trips/journeySegments';
import type { BoardingPassDetails } from './boardingPassDetails';

/** What the phone may show. Whoever is missing gets a pass from an agent. */
export interface ViewablePasses {
  /** For each passenger, one for each flight. */
  passes: BoardingPassDetails[];
  passengerCount: number;
}

/** The booking tells who has paid for what, so it must hold nothing that is not saved. */
export function selectViewablePasses(
  passes: readonly BoardingPassDetails[],
  booking: Booking,
  journey: BookingJourney,
  businessRules?: BusinessRulesByRecordLocator,
): ViewablePasses {
  const viewers = findViewers(passes, booking, journey, businessRules);
  const keys = viewers.map(({ passengerKey }) => passengerKey);
  const checkedIn = findCheckedInPassengers(
    journey.segments.flatMap(({ passengerSegment }) => passengerSegment),
    booking,
  );
  return {
    // An infant's pass has the key of the adult.
    passes: passes.filter(({ passengerKey }) => keys.includes(passengerKey)),
    passengerCount: viewers.length + checkedIn.filter(({ infant }) => infant?.name?.first).length,
  };
}

function findViewers(
  passes: readonly BoardingPassDetails[],
  booking: Booking,
  journey: BookingJourney,
  businessRules: BusinessRulesByRecordLocator | undefined,
) {
  const flight = getBrevanBusinessRulesJourneyByJourneyKeyAsync(
    businessRules,
    booking,
    journey.journeyKey ?? '',
  );
  const { boardingPassAvailablePassengers, basicFarePassengers } =
    // With the rules, everybody who was moved to another cabin would see theirs.
    getBrevanBusinessRulesBoardingPassPassengers(flight, undefined, booking, journey);
  // Basic fares on sale are not meant.
  const isBasic =
    getJourneyProductIdentifier(booking, journey, businessRules) === BrevanProductClasses.Basic;
  const selectees = passes.filter(({ isSelectee }) => isSelectee);
  return [...boardingPassAvailablePassengers, ...(isBasic ? [] : basicFarePassengers)].filter(
    ({ passengerKey }) => !selectees.some(pass => pass.passengerKey === passengerKey),
  );
}
