/*
 * Combines a trip, the airline's rules, the check-in settings and the flight status into one flat
 * set of facts about check-in and boarding passes. getCheckInFacts computes them synchronously
 * from what is passed in, and inputs that are not there yet mostly lead to false.
 * getStoredCheckInFacts runs the same computation without rules, settings or status, on a booking
 * cleared of unpaid extras, and then compares the outcome with the passes that are stored.
 */
import {
  areAllPassengersCheckedIn,
  getBrevanBusinessRulesJourneyByJourneyKeyAsync,
  isAnyPassengerCheckedIn,
} from '@/model/bookings';
import type {
  BookingCheckinSettings,
  BusinessRulesByRecordLocator,
  UserTrip,
} from '@/model/records';

import { getStoredPasses } from '../boardingPasses/storedPasses';
import type { TripFlightStatus } from '../trips/flightStatus';
import { getBusinessRule } from '../trips/journeySegments';
import {
  getBoardingPassMessages,
  getBrevanBusinessRulesBoardingPassPassengers,
} from './boardingPassPassengers';
import {
  getCheckinEnabled,
  getIsBookingAvailableForCheckin,
  getSecondsUntilCheckin,
} from './checkInWindow';
import { omitUnpaidExtras } from './unpaidExtras';

/** Everything that determines what a traveller can do with a trip. What is not loaded yet is undefined. */
interface CheckInFactsInput extends TripFlightStatus {
  trip: UserTrip;
  businessRules?: BusinessRulesByRecordLocator;
  settings?: BookingCheckinSettings;
}

/**
 * Derived from the function, so a fact added there becomes part of this type and of the stored
 * facts without further changes.
 */
export type CheckInFacts = ReturnType<typeof getCheckInFacts>;

/** Whether a passenger can check in for the trip, and whose boarding passes can be shown. */
export function getCheckInFacts({
  trip,
  businessRules,
  settings,
  status,
  underlyingStatus,
}: CheckInFactsInput) {
  const { booking, journey, journeyKey, utcDeparture } = trip;
  const flight = getBrevanBusinessRulesJourneyByJourneyKeyAsync(businessRules, booking, journeyKey);
  // One passenger who can check in for one flight is enough. Undefined if the rules have no entry
  // for this journey.
  const canAnyPassengerCheckIn = flight?.checkinCriteria?.some(({ passengerJourneys }) =>
    passengerJourneys.some(({ canCheckIn }) => canCheckIn),
  );
  // Both the flight and a passenger have to allow it. With canCheckIn set on the flight and
  // passengers at false and true, the result is true; without rules it is false.
  const brevanBusinessRulesCanCheckIn = (flight?.canCheckIn && canAnyPassengerCheckIn) ?? false;
  // Kept apart from brevanBusinessRulesCanCheckIn, which can still be true after the cut-off. Only
  // isAvailableForCheckin combines the two.
  const isPastCutOff = flight?.isPastCutOff ?? false;

  const booked = { booking, journey, businessRules };
  // Without passenger keys, all checked-in passengers are grouped. The same list goes into the
  // messages below, so nobody is named as pending whose pass is available.
  const { boardingPassAvailablePassengers } = getBrevanBusinessRulesBoardingPassPassengers(booked);
  const brevanBusinessRulesCanViewBoardingPass = boardingPassAvailablePassengers.length > 0;
  // Says only that somebody is checked in. The pass may still be withheld, for example by a Basic
  // fare, which is why boardingPassAvailable needs both conditions.
  const isBoardingPassReady = isAnyPassengerCheckedIn(journey.segments);

  return {
    isAvailableForCheckin:
      getCheckinEnabled(status, getBusinessRule(booking, journey, businessRules)) &&
      getIsBookingAvailableForCheckin(trip, underlyingStatus, settings) &&
      brevanBusinessRulesCanCheckIn &&
      !isPastCutOff,
    brevanBusinessRulesCanCheckIn,
    isPastCutOff,
    isFlyingIn24Hours: flight?.flyingIn24Hours ?? false,
    secondsUntilCheckin: getSecondsUntilCheckin(settings, utcDeparture),
    isBoardingPassReady,
    brevanBusinessRulesCanViewBoardingPass,
    boardingPassAvailable: isBoardingPassReady && brevanBusinessRulesCanViewBoardingPass,
    allPassengersCheckedIn: areAllPassengersCheckedIn(journey.segments),
    ...getBoardingPassMessages(boardingPassAvailablePassengers, trip),
  };
}

/**
 * The facts as far as they are stored. Check-in needs the airline, so it is not available, but a stored boarding pass can be
 * shown.
 */
export async function getStoredCheckInFacts(trip: UserTrip): Promise<CheckInFacts> {
  // Has to come first, because the facts depend on who has paid for what: on a Basic fare, one
  // unconfirmed fee on the first flight is enough to withhold a pass.
  const booking = await omitUnpaidExtras(trip.booking);
  const facts = getCheckInFacts({ trip: { ...trip, booking } });
  // An empty list turns the permission to view a pass off. A stored pass does not turn it on by
  // itself, since the facts have to allow it as well.
  const storedPasses = await getStoredPasses(trip.booking, trip.journey);
  return {
    ...facts,
    brevanBusinessRulesCanViewBoardingPass:
      storedPasses.length > 0 && facts.brevanBusinessRulesCanViewBoardingPass,
  };
}
