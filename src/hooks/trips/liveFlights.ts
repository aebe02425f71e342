import { convertLocalToUtc } from '@/model/dates';
import { FlightStatus, radarStatustoFlightStatus } from '@/model/enumerations';
import { isOperatedByBrevan } from '@/model/flights';
import { isJourneyRebooked } from '@/model/questions';
import type {
  BookingDesignator,
  BookingJourney,
  BookingSegment,
  FlightInformationItem,
  JourneyRules,
} from '@/model/records';
import { filterOptionals } from '@/model/utilities';

import { fetchFlightInformation, type Outdated } from '../flights/flightInformation';
import { findFlight } from '../flights/storedFlights';

/** What is said of one flight of a trip: by the flight-information service, or by a rule that outweighs it. */
export interface LiveFlight extends Outdated {
  departureStation: string;
  arrivalStation: string;
  departureStatus?: FlightStatus;
  arrivalStatus?: FlightStatus;
  estimatedDepartureTime?: string;
  estimatedArrivalTime?: string;
}

/** The flights of a journey, leg by leg. */
export async function getLiveFlights(
  journey: BookingJourney,
  rules: JourneyRules | undefined,
): Promise<LiveFlight[]> {
  const status = await getStatusOfWholeJourney(journey, rules);
  const flights = journey.segments.flatMap(segment => {
    const stretches = segment.legs.length > 1 ? segment.legs : [segment];
    return stretches.map(({ designator }) => getLiveFlight(segment, designator, status));
  });
  return (await Promise.all(flights)).filter(filterOptionals);
}

/** For journeys of which no single flight tells how they stand. */
async function getStatusOfWholeJourney(
  journey: BookingJourney,
  rules: JourneyRules | undefined,
): Promise<FlightStatus | undefined> {
  if (rules?.isIROP && isJourneyRebooked(journey)) return FlightStatus.Rebooked;
  const isAllOurs = journey.segments.every(segment => isOperatedByBrevan(segment));
  if (!isAllOurs || (await hasMixedStatuses(journey))) return FlightStatus.SeeDetails;
  return undefined;
}

async function hasMixedStatuses({ segments }: BookingJourney): Promise<boolean> {
  if (segments.length < 2) return false;
  const items = await Promise.all(segments.map(it => findFlightInformation(it, it.designator)));
  return new Set(items.flatMap(item => item?.departureStatus ?? [])).size > 1;
}

/** One leg of a segment, or all of it. Nothing if the booking does not tell which flight it is. */
export async function getLiveFlight(
  segment: BookingSegment,
  designator: BookingDesignator | undefined,
  overridingStatus?: FlightStatus,
): Promise<LiveFlight | undefined> {
  const { origin, destination, departure } = designator ?? {};
  if (!origin || !destination || !departure || !segment.identifier?.identifier) return undefined;
  const item = await findFlightInformation(segment, designator);
  return {
    departureStation: origin,
    arrivalStation: destination,
    departureStatus: overridingStatus ?? radarStatustoFlightStatus(item?.departureStatus),
    arrivalStatus: overridingStatus ?? radarStatustoFlightStatus(item?.arrivalStatus),
    estimatedDepartureTime: item?.estimatedDepartureTime,
    estimatedArrivalTime: item?.estimatedArrivalTime,
    isOutdated: overridingStatus === undefined && item?.isOutdated,
  };
}

/** For a segment or one of its legs. Without the service, the reservation system still tells how the legs stand. */
export async function findFlightInformation(
  segment: BookingSegment,
  designator: BookingDesignator = {},
): Promise<(FlightInformationItem & Outdated) | undefined> {
  const { origin, departure } = designator;
  if (!origin || !departure) return undefined;
  const { flights, isOutdated } = await fetchFlightInformation({
    departureAirport: origin,
    startDate: convertLocalToUtc(departure),
    isConnected: undefined,
  }).catch(() => ({ flights: [], isOutdated: false }));
  const flight = findFlight(flights, segment, designator);
  return flight && { ...flight, isOutdated };
}
