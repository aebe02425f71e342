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
import type { FlightInformationItem } from '@/model/records';

import { fetchFlightInformation } from '../flights/flightInformation';
import { getJourneyLeg } from '../flights/tripStatus';
import { getTimeZone } from '../reference/stations';

/** The legs of a journey, booked or only on offer, with all that the flight details show of them. */
export async function getJourneyLegs({ segments }: JourneyListItem): Promise<JourneyLegDetails[]> {
  const legs = segments.flatMap(segment => segment.legs.map(leg => getLegDetails(segment, leg)));
  return Promise.all(legs);
}

async function getLegDetails(
  segment: JourneyListItemSegment,
  leg: JourneyListItemLeg,
): Promise<JourneyLegDetails> {
  const { legKey, designator } = leg;
  const [equipmentType, departureTimeZone, arrivalTimeZone, radarFlight] = await Promise.all([
    // Without a network the phone knows all but this.
    legKey ? getJourneyLeg({ legKey }).catch(() => undefined) : leg.equipmentType,
    getTimeZone(designator.origin ?? ''),
    getTimeZone(designator.destination ?? ''),
    findLiveFlight(segment, leg),
  ]);
  return {
    ...leg,
    equipmentType,
    parentSegment: segment,
    departureTimeZone,
    arrivalTimeZone,
    radarFlight,
  };
}

async function findLiveFlight(
  segment: JourneyListItemSegment,
  { designator: { origin, destination, departure } }: JourneyListItemLeg,
): Promise<FlightInformationItem | undefined> {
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
