import { convertLocalToUtc, type WallClock } from '../dates/wallClock';
import {
  filterFlightInformationByStations,
  getFlightIdentifier,
  getRadarSegment,
} from '../flights/flightInformation';
import type { BookingSegment, BookingSegmentLeg } from '../records/bookingJourney';
import type { FlightInformation, FlightInformationItem } from '../records/flightInformation';

export interface FlightInformationRequest {
  departureAirport: string;
  /** On the clock of the departure airport. */
  startDate: WallClock;
  isConnected?: boolean;
}

export type FetchFlightInformation = (
  request: FlightInformationRequest,
) => Promise<FlightInformation>;

/** The live times and status of a segment, if the airline's feed knows it. */
export async function getRadarData(
  segment: BookingSegment | undefined,
  fetchFlightInformation: FetchFlightInformation,
  isConnected = true,
): Promise<FlightInformationItem | undefined> {
  const { origin, departure } = segment?.designator ?? {};
  if (!segment || !origin || !departure) return undefined;
  const { flights } = await fetchFlightInformation({
    departureAirport: origin,
    startDate: convertLocalToUtc(departure),
    isConnected,
  });
  return findFlight(flights, segment, departure);
}

/** The same for one leg of a segment. */
export async function getRadarDataForLeg(
  segment: BookingSegment,
  leg: BookingSegmentLeg | undefined,
  fetchFlightInformation: FetchFlightInformation,
  isConnected = true,
): Promise<FlightInformationItem | undefined> {
  const { origin, destination, departure } = leg?.designator ?? {};
  if (!origin || !destination || !departure) return undefined;
  const { flights } = await fetchFlightInformation({
    departureAirport: origin,
    startDate: convertLocalToUtc(departure),
    isConnected,
  });
  const ofLeg = filterFlightInformationByStations(flights, origin, destination);
  return findFlight(ofLeg, segment, departure);
}

function findFlight(flights: FlightInformationItem[], segment: BookingSegment, departure: string) {
  const identifiers = [getFlightIdentifier(segment), getFlightIdentifier(segment, true)];
  return getRadarSegment(flights, identifiers, departure);
}
