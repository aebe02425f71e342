import { convertToTimeZone, type Duration, getDuration } from '@/model/dates';
import type { FlightStatus } from '@/model/enumerations';
import {
  type FlightNews,
  type FlightTimes,
  getFlightTimes,
  getJourneyStatus,
  joinNews,
} from '@/model/flights';
import type { JourneyLegDetails } from '@/model/questions';

/** A flight or a leg that somebody has looked up, as it stands. */
export interface FoundFlight {
  /** In flying order, each with its own status. */
  legs: JourneyLegDetails[];
  origin: string;
  destination: string;
  times: FlightTimes;
  duration: Duration;
  /** Nothing when nobody has told it. */
  status?: FlightStatus;
}

/** All legs of a flight, or one by itself. */
export function describeFlight(
  legs: readonly JourneyLegDetails[],
  wholeFlight?: FlightNews,
): FoundFlight {
  const [first, last] = [legs[0], legs.at(-1)];
  const { origin = '', departure = '' } = first?.designator ?? {};
  const { destination = '', arrival = '' } = last?.designator ?? {};
  const news = legs.map(({ radarFlight }) => radarFlight);
  const times = getFlightTimes({ departure, arrival }, joinNews(news, wholeFlight));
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
    status: getJourneyStatus(news, wholeFlight),
  };
}
