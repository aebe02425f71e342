import { findJourney } from '@/model/bookings';
import type { BookingPassenger } from '@/model/records';
import { sleep } from '@/model/utilities';
import { getCheckIn, NavigationIdentifier, openScreen, reduxStore } from '@/state';

import { fetchRulesIfPossible } from '../businessRules/businessRules';
import {
  canShowPassesAfterCheckIn,
  getBrevanBusinessRulesBoardingPassPassengers,
} from '../eligibility/boardingPassPassengers';
import { getLiftStatuses, isPassengerCheckedIn } from './journeyCheckIn';
import { requireOngoingCheckIn } from './withCheckInBooking';

/** Sends no request, but uses the booking as it was last read. */
export function isAnySelectedPassengerCheckedIn(): boolean {
  const { booking, journeyKey = '', selectedPaxKeys } = getCheckIn(reduxStore.getState());
  const statuses = booking ? getLiftStatuses(booking, journeyKey) : {};
  return selectedPaxKeys.some(passengerKey => isPassengerCheckedIn(passengerKey, statuses));
}

/** If the rules take longer, continue without them. The boarding pass screen requests them again. */
const RULES_TIMEOUT_MS = 5000;

/** Opens the boarding passes, or a screen that names the passengers who have to see an agent for theirs. */
export async function openAfterCheckIn(
  rulesRequest?: ReturnType<typeof fetchRulesIfPossible>,
): Promise<void> {
  const checkIn = getCheckIn(reduxStore.getState());
  const { booking, journeyKey = '', selectedPaxKeys } = checkIn;
  const journey = booking && findJourney(booking, journeyKey);
  if (!journey) throw new Error('There is no check-in');

  const pendingRules = rulesRequest ?? fetchRulesIfPossible(booking.recordLocator);
  const businessRules = (await Promise.race([pendingRules, sleep(RULES_TIMEOUT_MS)])) ?? undefined;
  requireOngoingCheckIn(checkIn);
  const booked = { booking, journey, businessRules };
  if (canShowPassesAfterCheckIn(booked, selectedPaxKeys)) {
    openScreen(NavigationIdentifier.BoardingPassScreen, { booking, journeyKey, businessRules });
    return;
  }
  const { blockBoardingPassSsrPassengers, basicFarePassengers } =
    getBrevanBusinessRulesBoardingPassPassengers(booked, selectedPaxKeys);
  openScreen(NavigationIdentifier.CheckInCompleteScreen, {
    blockSsr: blockBoardingPassSsrPassengers.map(formatName),
    basicFare: basicFarePassengers.map(formatName),
  });
}

const formatName = ({ name }: BookingPassenger): string =>
  [name?.first, name?.last].filter(Boolean).join(' ');
