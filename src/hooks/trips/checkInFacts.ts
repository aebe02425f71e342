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
  getBusinessRulesFlight,
  getCheckinEnabled,
  getIsBookingAvailableForCheckin,
  getPassengerSegments,
  getSecondsUntilCheckin,
} from './checkInWindow';
import type { TripFlightStatus } from './flightStatus';
import { getJourneyRules } from './journeySegments';

/** All on which it depends what a traveller may do with a trip. What is not loaded yet is absent. */
export interface TripKnowledge extends TripFlightStatus {
  trip: UserTrip;
  /** The trip with the booking from which the boarding passes come. */
  latestTrip: UserTrip | undefined;
  businessRules?: BusinessRulesByRecordLocator;
  settings?: BookingCheckinSettings;
}

export type CheckInFacts = ReturnType<typeof getCheckInFacts>;

/** Who may check in, and who may see a boarding pass. */
export function getCheckInFacts({
  trip,
  latestTrip,
  businessRules,
  settings,
  status,
  underlyingStatus,
}: TripKnowledge) {
  const flight = getBusinessRulesFlight(trip.origin, businessRules);
  const rules = getJourneyRules(trip.booking, trip.journey, businessRules);
  const canSomebodyCheckIn = flight?.checkinCriteria?.some(({ passengerJourneys }) =>
    passengerJourneys.some(({ canCheckIn }) => canCheckIn),
  );
  const brevanBusinessRulesCanCheckIn = (flight?.canCheckIn && canSomebodyCheckIn) ?? false;
  const isPastCutOff = flight?.isPastCutOff ?? false;

  const { boardingPassAvailablePassengers } = getBrevanBusinessRulesBoardingPassPassengers(
    flight,
    businessRules,
    latestTrip?.booking,
    latestTrip?.journey,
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
