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
  UserTrip,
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

/** One flight of a trip, with what the flight-information service tells of it. */
export interface TripFlight {
  trip: UserTrip;
  segment: BookingSegment;
  live?: FlightInformationItem & Outdated;
}

/** Leg by leg, the journeys that connect included. */
export const getTripFlights = (trip: UserTrip): Promise<TripFlight[]> =>
  Promise.all(
    listFlights(trip).map(async ({ segment, designator }) => ({
      trip,
      segment,
      live: await findFlightInformation(segment, designator),
    })),
  );

/** A segment of which no leg is known counts as one flight. */
export const listFlights = ({ connectedJourneys }: UserTrip) =>
  connectedJourneys
    .flatMap(({ segments }) => segments)
    .flatMap(segment => {
      const stretches = segment.legs.length > 0 ? segment.legs : [segment];
      return stretches.map(({ designator }) => ({ segment, designator }));
    });

/** The flights of a journey, leg by leg. */
export async function getLiveFlights(
  journey: BookingJourney,
  rules: JourneyRules | undefined,
  find: FindFlight,
): Promise<LiveFlight[]> {
  const status = await getStatusOfWholeJourney(journey, rules, find);
  const flights = journey.segments.flatMap(segment => {
    const stretches = segment.legs.length > 1 ? segment.legs : [segment];
    return stretches.map(({ designator }) => getLiveFlight(segment, designator, status, find));
  });
  return (await Promise.all(flights)).filter(filterOptionals);
}

/** For journeys of which no single flight tells how they stand. */
async function getStatusOfWholeJourney(
  journey: BookingJourney,
  rules: JourneyRules | undefined,
  find: FindFlight,
): Promise<FlightStatus | undefined> {
  if (rules?.isIROP && isJourneyRebooked(journey)) return FlightStatus.Rebooked;
  const isAllOurs = journey.segments.every(segment => isOperatedByBrevan(segment));
  if (!isAllOurs || (await hasMixedStatuses(journey, find))) return FlightStatus.SeeDetails;
  return undefined;
}

async function hasMixedStatuses({ segments }: BookingJourney, find: FindFlight): Promise<boolean> {
  if (segments.length < 2) return false;
  const items = await Promise.all(segments.map(it => find(it, it.designator)));
  return new Set(items.flatMap(item => item?.departureStatus ?? [])).size > 1;
}

/** One leg of a segment, or all of it. Nothing if the booking does not tell which flight it is. */
export async function getLiveFlight(
  segment: BookingSegment,
  designator: BookingDesignator | undefined,
  overridingStatus?: FlightStatus,
  find: FindFlight = findFlightInformation,
): Promise<LiveFlight | undefined> {
  const { origin, destination, departure } = designator ?? {};
  if (!origin || !destination || !departure || !segment.identifier?.identifier) return undefined;
  const item = await find(segment, designator);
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

/** It can be one that asks nobody. */
export type FindFlight = typeof findFlightInformation;

/** For a segment or one of its legs. Without the service, the reservation system still tells how the legs stand. */
export async function findFlightInformation(
  segment: Pick<BookingSegment, 'identifier'>,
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
