import type { JourneyLegDetails } from '@/model/bookings';
import { convertToTimeZone, type Duration, getDuration } from '@/model/dates';
import type { FlightStatus } from '@/model/enumerations';
import {
  combineLegUpdates,
  type FlightTimes,
  type FlightUpdate,
  getFlightTimes,
  getJourneyStatus,
} from '@/model/flights';

/** A flight or a leg that the traveller has looked up, with its latest times and status. */
export interface FoundFlight {
  /** In flying order, each with its own status. */
  legs: JourneyLegDetails[];
  origin: string;
  destination: string;
  times: FlightTimes;
  duration: Duration;
  /** Undefined if it is unknown. */
  status?: FlightStatus;
}

/** `legs` are all legs of a flight, or a single one. */
export function buildFoundFlight(
  legs: readonly JourneyLegDetails[],
  wholeFlight?: FlightUpdate,
): FoundFlight {
  const [first, last] = [legs[0], legs.at(-1)];
  const { origin = '', departure = '' } = first?.designator ?? {};
  const { destination = '', arrival = '' } = last?.designator ?? {};
  const updates = legs.map(({ radarFlight }) => radarFlight);
  const times = getFlightTimes({ departure, arrival }, combineLegUpdates(updates, wholeFlight));
  if (!first || !last || !times.departure || !times.arrival) {
    throw new Error('GetTripInfos response is malformed');
  }
  return {
    legs: legs.map(leg => ({
      ...leg,
      flightStatus: getJourneyStatus([leg.radarFlight]) ?? null,
    })),
    origin,
    destination,
    times,
    duration: getDuration(
      convertToTimeZone(first.departureTimeZone, times.departure),
      convertToTimeZone(last.arrivalTimeZone, times.arrival),
    ),
    status: getJourneyStatus(updates, wholeFlight),
  };
}
