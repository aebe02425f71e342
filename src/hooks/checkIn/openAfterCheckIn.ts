import {
  getBrevanBusinessRulesJourneyByJourneyKeyAsync,
  isLiftStatusCheckedIn,
  passengerHasBlockBoardingPassSSRs,
} from '@/model/questions';
import type {
  Booking,
  BookingJourney,
  BookingPassenger,
  BusinessRulesByRecordLocator,
} from '@/model/records';
import { sleep } from '@/model/utilities';
import { getCheckIn, NavigationIdentifier, openScreen, reduxStore } from '@/state';

import { fetchRulesIfPossible } from '../businessRules/businessRules';
import { getBrevanBusinessRulesBoardingPassPassengers } from '../trips/boardingPassPassengers';
import { getBusinessRule } from '../trips/journeySegments';
import { findJourney } from './journeyCheckIn';
import { requireUnderWay } from './withCheckInBooking';

interface CheckedIn {
  booking: Booking;
  journey: BookingJourney;
  selectedPaxKeys: readonly string[];
  rules: BusinessRulesByRecordLocator | undefined;
}

/** Of those whom the check-in under way is for, as the booking was last read. */
export function isAnybodyCheckedIn(): boolean {
  const { booking, journeyKey = '', selectedPaxKeys } = getCheckIn(reduxStore.getState());
  const flights = (booking && findJourney(booking, journeyKey)?.segments) ?? [];
  return flights.some(({ passengerSegment }) =>
    passengerSegment.some(
      ({ passengerKey = '', liftStatus }) =>
        selectedPaxKeys.includes(passengerKey) && isLiftStatusCheckedIn(liftStatus),
    ),
  );
}

/** For the rules. The page of the passes asks for them again. */
const PATIENCE_MS = 5000;

/** Shows the boarding passes, or tells who has to see an agent for theirs. */
export async function openAfterCheckIn(
  askingForRules?: ReturnType<typeof fetchRulesIfPossible>,
): Promise<void> {
  const checkIn = getCheckIn(reduxStore.getState());
  const { booking, journeyKey = '', selectedPaxKeys } = checkIn;
  const journey = booking && findJourney(booking, journeyKey);
  if (!journey) throw new Error('There is no check-in');

  const asking = askingForRules ?? fetchRulesIfPossible(booking.recordLocator);
  const rules = (await Promise.race([asking, sleep(PATIENCE_MS)])) ?? undefined;
  requireUnderWay(checkIn);
  const checkedIn = { booking, journey, selectedPaxKeys, rules };
  if (canShowBoardingPasses(checkedIn)) {
    openScreen(NavigationIdentifier.BoardingPassScreen, {
      booking,
      journeyKey,
      businessRules: rules,
    });
  } else {
    openScreen(NavigationIdentifier.CheckInCompleteScreen, nameSentToAgent(checkedIn));
  }
}

/** Whether no service and no basic fare keeps the boarding pass of a selected passenger out of the app. */
function canShowBoardingPasses({ booking, journey, selectedPaxKeys, rules }: CheckedIn): boolean {
  const flight = getFlightRules(booking, journey, rules);
  const journeyRules = getBusinessRule(booking, journey, rules);
  // Without the rules this looks at fares alone.
  const { basicFarePassengers } = getBrevanBusinessRulesBoardingPassPassengers(
    undefined,
    undefined,
    booking,
    journey,
  );
  const isWithheld = (passenger: BookingPassenger, index: number) =>
    basicFarePassengers.includes(passenger) ||
    passengerHasBlockBoardingPassSSRs(flight, journeyRules, index);
  return !booking.passengers.some(
    (passenger, index) =>
      selectedPaxKeys.includes(passenger.passengerKey ?? '') && isWithheld(passenger, index),
  );
}

function nameSentToAgent({ booking, journey, selectedPaxKeys, rules }: CheckedIn) {
  const { blockBoardingPassSsrPassengers, basicFarePassengers } =
    getBrevanBusinessRulesBoardingPassPassengers(
      getFlightRules(booking, journey, rules),
      rules,
      booking,
      journey,
      selectedPaxKeys,
    );
  return {
    blockSsr: blockBoardingPassSsrPassengers.map(formatName),
    basicFare: basicFarePassengers.map(formatName),
  };
}

const getFlightRules = (
  booking: Booking,
  { journeyKey = '' }: BookingJourney,
  rules: BusinessRulesByRecordLocator | undefined,
) => getBrevanBusinessRulesJourneyByJourneyKeyAsync(rules, booking, journeyKey);

const formatName = ({ name }: BookingPassenger): string =>
  [name?.first, name?.last].filter(Boolean).join(' ');
