import { isJourneyRebooked, type JourneyLegDetails } from '@/model/bookings';
import { FlightStatus, radarStatustoFlightStatus } from '@/model/enumerations';
import { getJourneyStatus, getRadarFlightStatus, isOperatedByBrevan } from '@/model/flights';
import type { BookingJourney, JourneyRules, UserTrip } from '@/model/records';

import { getInstant } from '../bookings/stationTimes';
import { getDepartureStatus, getExpectedTimes } from '../flights/legUpdate';
import type { BookedLegUpdate } from '../flights/tripUpdates';
import { getStatusFromLegs } from './legStatus';

export interface TripFlightStatus {
  /** The status that the traveller sees. */
  status?: FlightStatus;
  /** The status without replacements such as "see details" or "rebooked". It decides whether check-in is open. */
  underlyingStatus?: FlightStatus;
}

export function getTripFlightStatus(
  trip: UserTrip,
  rules: Pick<JourneyRules, 'isIROP'> | undefined,
  legs: readonly BookedLegUpdate[],
): TripFlightStatus {
  const flights = trip.connectedJourneys.flatMap(journey => {
    const journeyUpdates = legs.filter(({ segment }) => journey.segments.includes(segment));
    return journeyUpdates.map(leg =>
      overrideStatus(leg, getStatusOfWholeJourney(journey, rules, journeyUpdates)),
    );
  });
  return resolveFlightStatus(trip, flights);
}

/** One status that replaces the statuses of all flights of a journey. Undefined if each flight keeps its own. */
function getStatusOfWholeJourney(
  journey: BookingJourney,
  rules: Pick<JourneyRules, 'isIROP'> | undefined,
  legs: readonly BookedLegUpdate[],
): FlightStatus | undefined {
  const isRebooked = rules?.isIROP && isJourneyRebooked(journey);
  const cancelled = legs.filter(leg => getDepartureStatus(leg) === FlightStatus.Cancelled);
  if (isRebooked && cancelled.length === 0) return FlightStatus.Rebooked;
  // The other flights still leave. If the trip were shown as cancelled, it would offer no boarding pass for them.
  if (cancelled.length > 0 && cancelled.length < legs.length) return FlightStatus.SeeDetails;
  const isAllOurs = journey.segments.every(segment => isOperatedByBrevan(segment));
  const statuses = new Set(legs.flatMap(({ departureStatus }) => departureStatus ?? []));
  const isMixed = journey.segments.length > 1 && statuses.size > 1;
  return isAllOurs && !isMixed ? undefined : FlightStatus.SeeDetails;
}

const overrideStatus = (leg: BookedLegUpdate, status: FlightStatus | undefined): BookedLegUpdate =>
  status === undefined ? leg : { ...leg, departureStatus: status, arrivalStatus: status };

type Route = Pick<UserTrip, 'departure' | 'arrival' | 'originTimeZone' | 'destinationTimeZone'>;

/** The status of a leg by itself, for the details of a trip's flights. */
export function getLegStatus(
  { designator, departureTimeZone, arrivalTimeZone }: JourneyLegDetails,
  update: BookedLegUpdate,
): FlightStatus | undefined {
  const route = {
    departure: designator.departure ?? '',
    arrival: designator.arrival ?? '',
    originTimeZone: departureTimeZone,
    destinationTimeZone: arrivalTimeZone,
  };
  const isOurs = isOperatedByBrevan(update.segment, true);
  return resolveFlightStatus(route, [
    overrideStatus(update, isOurs ? undefined : FlightStatus.OtherAirline),
  ]).status;
}

/** Uses the statuses of the live feed if they are enough. Otherwise, the reservation system's updates decide. */
export function resolveFlightStatus(
  route: Route,
  legs: readonly BookedLegUpdate[],
): TripFlightStatus {
  const [first, last] = [legs[0], legs.at(-1)];
  const { departure, arrival } = getExpectedTimes(route, legs);
  const liveStatus = getRadarFlightStatus(first, last);
  const underlyingStatus =
    liveStatus ??
    getStatusFromLegs(
      legs.flatMap(({ operation }) => operation ?? []),
      getInstant(departure, route.originTimeZone),
      getInstant(arrival, route.destinationTimeZone),
      // Do not use the current time here: an update from before the departure does not show that the flight has landed since.
      new Date(Math.max(...legs.map(({ receivedAt }) => receivedAt))),
    );

  const [atFirst, atLast] = [first?.departureStatus, last?.departureStatus];
  if (atFirst !== undefined && atLast !== undefined && atFirst !== atLast) {
    return { status: FlightStatus.SeeDetails, underlyingStatus };
  }
  const isDecided = liveStatus !== undefined || underlyingStatus === FlightStatus.Completed;
  const status = isDecided
    ? underlyingStatus
    : (atFirst ?? atLast ?? underlyingStatus ?? findStatusFromUpdates(legs));
  // For check-in, an early flight counts as on time. But a traveller who reads "on time" may miss it.
  const isAnyEarly = legs.some(
    ({ flightUpdate }) =>
      radarStatustoFlightStatus(flightUpdate?.departureStatus) === FlightStatus.Early,
  );
  const isMisleading = status === FlightStatus.OnTime && isAnyEarly;
  return {
    status: isMisleading ? getJourneyStatus(legs.map(({ flightUpdate }) => flightUpdate)) : status,
    underlyingStatus,
  };
}

/** `getStatusFromLegs` has no status for a flight in the air, but the traveller should read that it has departed. */
const findStatusFromUpdates = (legs: readonly BookedLegUpdate[]): FlightStatus | undefined =>
  legs.every(({ flightUpdate }) => flightUpdate?.departureStatus)
    ? getJourneyStatus(legs.map(({ flightUpdate }) => flightUpdate))
    : undefined;
