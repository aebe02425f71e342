import { mapJourneyLegStatusResponseToMemory } from '@/cache';
import { convertLocalToUtc } from '@/model/dates';
import {
  filterFlightInformationByStations,
  getFlightIdentifier,
  getRadarSegment,
} from '@/model/flights';
import type {
  JourneyLegDetails,
  JourneyListItem,
  JourneyListItemLeg,
  JourneyListItemSegment,
} from '@/model/questions';
import type { BookingDesignator, FlightInformationItem } from '@/model/records';

import { fetchFlightInformation } from '../flights/flightInformation';
import { getLegNews } from '../flights/legNews';
import { getTripStatus } from '../flights/tripStatus';
import { getTimeZone } from '../reference/stations';

type LiveFlight = FlightInformationItem | undefined;

/** Finds what the flight-information service tells of a leg. */
export type FindLiveFlight = (
  segment: JourneyListItemSegment,
  designator: BookingDesignator,
) => LiveFlight | Promise<LiveFlight>;

/**
 * The legs of a journey, booked or only on offer, with all that the flight details show of them. Who has the live flights
 * already tells how to find one.
 */
export async function getJourneyLegs(
  { segments }: JourneyListItem,
  find: FindLiveFlight = findLiveFlight,
): Promise<JourneyLegDetails[]> {
  const legs = segments.flatMap(segment =>
    segment.legs.map(leg => getLegDetails(segment, leg, find)),
  );
  return Promise.all(legs);
}

async function getLegDetails(
  segment: JourneyListItemSegment,
  leg: JourneyListItemLeg,
  find: FindLiveFlight,
): Promise<JourneyLegDetails> {
  const { legKey, designator } = leg;
  const [tripStatus, departureTimeZone, arrivalTimeZone, liveFlight] = await Promise.all([
    // Without a network the phone knows all but this.
    legKey ? getTripStatus(legKey).catch(() => undefined) : undefined,
    getTimeZone(designator.origin ?? ''),
    getTimeZone(designator.destination ?? ''),
    find(segment, designator),
  ]);
  return {
    ...leg,
    equipmentType: mapJourneyLegStatusResponseToMemory(tripStatus) ?? leg.equipmentType,
    parentSegment: segment,
    departureTimeZone,
    arrivalTimeZone,
    radarFlight: getLegNews(liveFlight, tripStatus),
  };
}

async function findLiveFlight(
  segment: JourneyListItemSegment,
  { origin, destination, departure }: BookingDesignator,
): Promise<LiveFlight> {
  if (!departure) return undefined;
  const { flights } = await fetchFlightInformation({
    departureAirport: origin,
    startDate: convertLocalToUtc(departure),
    isConnected: undefined,
  });
  const identifiers = [getFlightIdentifier(segment), getFlightIdentifier(segment, true)];
  const ofLeg = filterFlightInformationByStations(flights, origin, destination);
  return getRadarSegment(ofLeg, identifiers, departure);
}
