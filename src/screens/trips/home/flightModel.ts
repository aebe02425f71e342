import { getStoredCheckInFacts, isTripActive } from '@/domain/eligibility';
import { getStoredTripUpdates, type LegUpdate } from '@/domain/flights';
import { getCardTimes, getTripFlightStatus, type JourneyInformation } from '@/domain/trips';
import { isBalanceDue } from '@/model/bookings';
import { toUtc, type WallClock } from '@/model/dates';
import { FlightStatus } from '@/model/enumerations';
import { getTripRoute } from '@/model/flights';
import type { Airport, UserTrip } from '@/model/records';
import type { HomeCardData } from '@/widgets/trips';

import { getGeneralCardData, type JourneyFacts } from './checkInState';

/** A card on Home, with its trip. */
export interface HomeTripCard extends HomeCardData {
  trip: UserTrip;
}

const UNKNOWN = {
  isCancelled: false,
  showCheckIn: false,
  canCheckIn: false,
  showBoardingPass: false,
  canViewBoardingPass: false,
  showDepartingIcon: false,
};

/** Without `journey`, the card is shown as loading. */
export function buildFlightModel(
  trip: UserTrip,
  airports: readonly Airport[],
  journey?: JourneyFacts & Pick<JourneyInformation, 'legs'>,
): HomeTripCard {
  const isActionRequired = isBalanceDue(trip.booking);
  return {
    ...(journey ? getGeneralCardData(journey, isActionRequired) : UNKNOWN),
    trip,
    loading: journey === undefined,
    error: false,
    canManageBooking: true,
    isActionRequired,
    ...getTripRoute(trip, airports),
    ...getTimes(trip, journey?.legs ?? []),
  };
}

function getTimes(trip: UserTrip, legs: readonly LegUpdate[]) {
  const times = getCardTimes(trip, legs);
  return {
    ...times,
    isDepartureTimeChanged: !isSameTime(times.departureTimeEstimated, times.departureTimeActual),
    isArrivalTimeChanged: !isSameTime(times.arrivalTimeEstimated, times.arrivalTimeActual),
  };
}

const isSameTime = (one: WallClock, other: WallClock) =>
  toUtc(one).getTime() === toUtc(other).getTime();

/** The card as it is shown without a network. It still offers a stored boarding pass. */
export async function getOfflineBookingModel(card: HomeTripCard): Promise<HomeTripCard> {
  const { trip } = card;
  const legs = await getStoredTripUpdates(trip);
  const { status } = getTripFlightStatus(trip, undefined, legs);
  const facts = await getStoredCheckInFacts(trip);
  return {
    ...card,
    ...UNKNOWN,
    ...getTimes(trip, legs),
    showBoardingPass: facts.isBoardingPassReady,
    canViewBoardingPass: isTripActive(status) && facts.brevanBusinessRulesCanViewBoardingPass,
    status,
    isCancelled: status === FlightStatus.Cancelled,
    checkInNotOpenTime: undefined,
    loading: false,
    error: false,
    canManageBooking: false,
  };
}

/** Adds the latest stored flight updates to an earlier card. */
export async function updateCardFromCache(card: HomeTripCard): Promise<HomeTripCard> {
  const { trip } = card;
  const legs = await getStoredTripUpdates(trip);
  // Only the business rules say whether a trip was rebooked. They are not loaded here, so the status of the earlier card decides.
  const rules = { isIROP: card.status === FlightStatus.Rebooked };
  const { status } = getTripFlightStatus(trip, rules, legs);
  const isActive = isTripActive(status);
  // If the flight was cancelled when the card was built, the card offers no boarding pass, but the phone may have one.
  const canBoard =
    card.canViewBoardingPass ||
    (await getStoredCheckInFacts(trip)).brevanBusinessRulesCanViewBoardingPass;
  return {
    ...card,
    ...getTimes(trip, legs),
    status,
    isCancelled: status === FlightStatus.Cancelled,
    canCheckIn: isActive && card.canCheckIn,
    canViewBoardingPass: isActive && canBoard,
  };
}
