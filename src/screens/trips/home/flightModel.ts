import { getKnownFlights, getOfflineCheckInFacts } from '@/hooks/trips';
import { convertLocalToUtc, toUtc, type WallClock } from '@/model/dates';
import { FlightStatus } from '@/model/enumerations';
import { describeRoute, getFlightStatusFromDepartureStatus } from '@/model/flights';
import { isBalanceDue } from '@/model/questions';
import type { Airport, BookingJourney, FlightInformationItem, UserTrip } from '@/model/records';
import type { HomeCardData } from '@/widgets/trips';

import { getGeneralCardData, isTripActive, type JourneyFacts } from './checkInState';

/** A card of Home, with the trip that it is about. */
export interface TripCard extends HomeCardData {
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

/** Without the journey's facts, the card waits for them. The live flights are the first and the last of the trip. */
export function buildFlightModel(
  trip: UserTrip,
  airports: readonly Airport[],
  journey?: JourneyFacts,
  firstFlight?: FlightInformationItem,
  lastFlight?: FlightInformationItem,
): TripCard {
  const isActionRequired = isBalanceDue(trip.booking);
  return {
    ...(journey ? getGeneralCardData(journey, isActionRequired) : UNKNOWN),
    trip,
    loading: journey === undefined,
    error: false,
    canManageBooking: true,
    isActionRequired,
    ...describeRoute(trip, airports),
    ...getTimes(trip, firstFlight, lastFlight),
  };
}

function getTimes(
  { departure, arrival }: UserTrip,
  firstFlight: FlightInformationItem | undefined,
  lastFlight: FlightInformationItem | undefined,
) {
  // Live times may be empty texts.
  const departureTimeEstimated = convertLocalToUtc(
    firstFlight?.scheduledDepartureTime || departure,
  );
  const departureTimeActual = convertLocalToUtc(firstFlight?.estimatedDepartureTime || departure);
  const arrivalTimeEstimated = convertLocalToUtc(lastFlight?.scheduledArrivalTime || arrival);
  const arrivalTimeActual = convertLocalToUtc(lastFlight?.estimatedArrivalTime || arrival);
  return {
    departureTimeEstimated,
    departureTimeActual,
    isDepartureTimeChanged: !isSameTime(departureTimeEstimated, departureTimeActual),
    arrivalTimeEstimated,
    arrivalTimeActual,
    isArrivalTimeChanged: !isSameTime(arrivalTimeEstimated, arrivalTimeActual),
  };
}

const isSameTime = (one: WallClock, other: WallClock) =>
  toUtc(one).getTime() === toUtc(other).getTime();

/** What can be told and done without a network: above all, show a stored boarding pass. */
export async function getOfflineBookingModel(
  card: TripCard,
  hasStoredBoardingPass: boolean,
): Promise<TripCard> {
  const { trip } = card;
  const { first, last, status } = await getKnownFlights(trip);
  const facts = getOfflineCheckInFacts(trip, hasStoredBoardingPass);
  return {
    ...card,
    ...UNKNOWN,
    ...getTimes(trip, first, last),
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

/** As the booking told it when it was last read. */
export function getStoredFlightStatus(journeys: readonly BookingJourney[]): FlightStatus {
  const firstLeg = journeys[0]?.segments[0]?.legs[0];
  return getFlightStatusFromDepartureStatus(firstLeg?.operationsInfo?.departureStatus ?? 0);
}
