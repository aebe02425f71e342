import type { Airport } from '../records/airport';
import type { UserTrip } from '../records/trip';
import { getCityName } from './airports';
import { getFlightIdentifier } from './flightInformation';

/** The flight numbers, origin and destination of a trip, as its cards show them. */
export const getTripRoute = (
  { origin, destination, connectedJourneys }: UserTrip,
  airports: readonly Airport[],
) => ({
  flightIds: connectedJourneys
    .flatMap(({ segments }) => segments)
    .map(segment => getFlightIdentifier(segment)),
  departureAirportId: origin,
  departureCity: getCityName(origin, airports),
  arrivalAirportId: destination,
  arrivalCity: getCityName(destination, airports),
});
