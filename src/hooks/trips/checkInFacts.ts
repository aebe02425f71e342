import { getBrevanBusinessRulesJourneyByJourneyKeyAsync } from '@/model/questions';
import type {
  BookingCheckinSettings,
  BusinessRulesByRecordLocator,
  UserTrip,
} from '@/model/records';

import {
  getBoardingPassMessages,
  getBrevanBusinessRulesBoardingPassPassengers,
} from './boardingPassPassengers';
import {
  checkPassengersHaveCheckedIn,
  getCheckinEnabled,
  getIsBookingAvailableForCheckin,
  getPassengerSegments,
  getSecondsUntilCheckin,
} from './checkInWindow';
import type { TripFlightStatus } from './flightStatus';
import { getBusinessRule } from './journeySegments';

/** All on which it depends what a traveller may do with a trip. What is not loaded yet is absent. */
interface TripKnowledge extends TripFlightStatus {
  trip: UserTrip;
  businessRules?: BusinessRulesByRecordLocator;
  settings?: BookingCheckinSettings;
}

export type CheckInFacts = ReturnType<typeof getCheckInFacts>;

/** Who may check in, and who may see a boarding pass. */
export function getCheckInFacts({
  trip,
  businessRules,
  settings,
  status,
  underlyingStatus,
}: TripKnowledge) {
  const flight = getBrevanBusinessRulesJourneyByJourneyKeyAsync(
    businessRules,
    trip.booking,
    trip.journeyKey,
  );
  const rules = getBusinessRule(trip.booking, trip.journey, businessRules);
  const canSomebodyCheckIn = flight?.checkinCriteria?.some(({ passengerJourneys }) =>
    passengerJourneys.some(({ canCheckIn }) => canCheckIn),
  );
  const brevanBusinessRulesCanCheckIn = (flight?.canCheckIn && canSomebodyCheckIn) ?? false;
  const isPastCutOff = flight?.isPastCutOff ?? false;

  const { boardingPassAvailablePassengers } = getBrevanBusinessRulesBoardingPassPassengers(
    flight,
    businessRules,
    trip.booking,
    trip.journey,
  );
  const brevanBusinessRulesCanViewBoardingPass = boardingPassAvailablePassengers.length > 0;
  const passengerSegments = getPassengerSegments(trip);
  const isBoardingPassReady = checkPassengersHaveCheckedIn(passengerSegments, false);

  return {
    isAvailableForCheckin:
      getCheckinEnabled(status, rules) &&
      getIsBookingAvailableForCheckin(trip, underlyingStatus, settings) &&
      brevanBusinessRulesCanCheckIn &&
      !isPastCutOff,
    brevanBusinessRulesCanCheckIn,
    isPastCutOff,
    isFlyingIn24Hours: flight?.flyingIn24Hours ?? false,
    secondsUntilCheckin: getSecondsUntilCheckin(settings, trip.utcDeparture),
    isBoardingPassReady,
    brevanBusinessRulesCanViewBoardingPass,
    boardingPassAvailable: isBoardingPassReady && brevanBusinessRulesCanViewBoardingPass,
    allPassengersCheckedIn: checkPassengersHaveCheckedIn(passengerSegments),
    ...getBoardingPassMessages(boardingPassAvailablePassengers, trip),
  };
}

/** Without the airline nobody can check in, but a boarding pass that the phone holds can be shown. */
export function getOfflineCheckInFacts(
  trip: UserTrip,
  hasStoredBoardingPass: boolean,
): CheckInFacts {
  const facts = getCheckInFacts({ trip });
  return {
    ...facts,
    brevanBusinessRulesCanViewBoardingPass:
      hasStoredBoardingPass && facts.brevanBusinessRulesCanViewBoardingPass,
  };
}
