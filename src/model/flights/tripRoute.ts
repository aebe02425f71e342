import type { Airport } from '../records/airport';
import type { UserTrip } from '../records/trip';
import { getCityName } from './airports';
import { getFlightIdentifier } from './flightInformation';

/** With which flights a trip goes from where to where, as its cards show it. */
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
