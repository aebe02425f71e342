import { FlightStatus } from '@/model/enumerations';
import { getRadarFlightStatus, isOperatedByBrevan } from '@/model/flights';
import type { JourneyRules, UserTrip } from '@/model/records';

import { findTimeZone, getInstant } from '../bookings/stationTimes';
import { fetchTripStatusByLegKeys, type LegTripStatus } from '../flights/tripStatus';
import { getStatusFromLegs } from './legStatus';
import { type FindFlight, getLiveFlight, getLiveFlights, type LiveFlight } from './liveFlights';

export interface TripFlightStatus {
  /** For the traveller to read. */
  status?: FlightStatus;
  /** Behind "see details" or "rebooked": it decides whether check-in is open. */
  underlyingStatus?: FlightStatus;
}

/** Only the legs tell when there is no way to find the live flights. */
export async function getTripFlightStatus(
  trip: UserTrip,
  rules: JourneyRules | undefined,
  legs: readonly LegTripStatus[],
  find: FindFlight | undefined,
): Promise<TripFlightStatus> {
  const finding = find && trip.connectedJourneys.map(it => getLiveFlights(it, rules, find));
  const flights = (await Promise.all(finding ?? [])).flat();
  const first = flights.find(({ departureStation }) => departureStation === trip.origin);
  const last = flights.filter(({ arrivalStation }) => arrivalStation === trip.destination).at(-1);
  return resolveFlightStatus(trip, legs, first, last);
}

/** The status of a single leg, for the details of a trip's flights. */
export async function getLegStatus(
  legKey: string,
  trip: UserTrip,
): Promise<FlightStatus | undefined> {
  const segments = trip.booking.journeys.flatMap(journey => journey.segments);
  const legs = segments.flatMap(segment => segment.legs.map(leg => ({ segment, leg })));
  const found = legs.find(({ leg }) => leg.legKey === legKey);
  if (!found) return undefined;

  const { segment, leg } = found;
  const { origin = '', destination = '', departure = '', arrival = '' } = leg.designator ?? {};
  const override = isOperatedByBrevan(segment, true) ? undefined : FlightStatus.OtherAirline;
  const [[asked], flight, originTimeZone, destinationTimeZone] = await Promise.all([
    Promise.allSettled([fetchTripStatusByLegKeys([legKey])]),
    getLiveFlight(segment, leg.designator, override),
    findTimeZone(origin),
    findTimeZone(destination),
  ]);
  // Without a network, what the phone has heard of the flight is enough.
  if (asked.status === 'rejected' && flight?.departureStatus === undefined) throw asked.reason;
  const statuses = asked.status === 'fulfilled' ? asked.value : [];
  const route = { departure, arrival, originTimeZone, destinationTimeZone };
  return resolveFlightStatus(route, statuses, flight, flight).status;
}

type Route = Pick<UserTrip, 'departure' | 'arrival' | 'originTimeZone' | 'destinationTimeZone'>;

/** The flight-information service decides whenever it tells enough and can be asked, otherwise the legs. */
export function resolveFlightStatus(
  route: Route,
  legs: readonly LegTripStatus[],
  first: LiveFlight | undefined,
  last: LiveFlight | undefined,
): TripFlightStatus {
  if (first?.isOutdated || last?.isOutdated) {
    const told = resolveFlightStatus(route, legs, undefined, undefined);
    // In the air the legs tell none.
    if (told.status !== undefined) return told;
  }

  const liveStatus = getRadarFlightStatus(first, last);
  const underlyingStatus =
    liveStatus ??
    getStatusFromLegs(
      legs,
      getDepartureInstant(route, legs[0], first),
      getArrivalInstant(route, legs.at(-1), last),
    );

  const [atFirst, atLast] = [first?.departureStatus, last?.departureStatus];
  if (atFirst !== undefined && atLast !== undefined && atFirst !== atLast) {
    return { status: FlightStatus.SeeDetails, underlyingStatus };
  }
  const isDecided = liveStatus !== undefined || underlyingStatus === FlightStatus.Completed;
  const status = isDecided ? underlyingStatus : (atFirst ?? atLast ?? underlyingStatus);
  return { status, underlyingStatus };
}

function getDepartureInstant(
  { departure, originTimeZone }: Route,
  leg: LegTripStatus | undefined,
  flight: LiveFlight | undefined,
): Date {
  const times = leg?.status.operationDetails?.tripOperationTimes;
  const stationTime =
    times?.airborneTime ||
    flight?.estimatedDepartureTime ||
    times?.departureTimes?.estimated ||
    times?.departureTimes?.scheduled ||
    departure;
  return getInstant(stationTime, originTimeZone);
}

function getArrivalInstant(
  { arrival, destinationTimeZone }: Route,
  leg: LegTripStatus | undefined,
  flight: LiveFlight | undefined,
): Date {
  const times = leg?.status.operationDetails?.tripOperationTimes;
  const stationTime =
    times?.touchDownTimes?.actual ||
    flight?.estimatedArrivalTime ||
    times?.touchDownTimes?.estimated ||
    times?.scheduledArrivalTime ||
    arrival;
  return getInstant(stationTime, destinationTimeZone);
}
