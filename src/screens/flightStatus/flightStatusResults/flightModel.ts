import type { FoundFlight } from '@/domain/flights';
import type { ShownFlight } from '@/model/bookings';
import { convertLocalToUtc } from '@/model/dates';
import { getCityName, getFlightIdentifier, getTerminal } from '@/model/flights';
import type { Airport } from '@/model/records';
import type { FlightStatusCardModel } from '@/widgets/flights';

/** The card of a flight. If it belongs to a flight with stops (`isThrough`), it also has the names of the cities. */
export function buildFlightModel(
  { legs, origin, destination, times, duration, status }: FoundFlight,
  airports: readonly Airport[],
  isThrough: boolean,
): FlightStatusCardModel {
  const flightIds = [...new Set(legs.map(leg => getFlightIdentifier(leg.parentSegment)))];
  const [flightId] = flightIds;
  return {
    flightIds,
    status,
    departureAirportId: origin,
    departureTerminal: getTerminal(airports, origin, flightId),
    departureTimeScheduled: convertLocalToUtc(times.scheduledDeparture),
    departureTimeActual: convertLocalToUtc(times.departure),
    arrivalAirportId: destination,
    arrivalTerminal: getTerminal(airports, destination, flightId),
    arrivalTimeScheduled: convertLocalToUtc(times.scheduledArrival),
    arrivalTimeActual: convertLocalToUtc(times.arrival),
    stopsCount: legs.length - 1,
    duration,
    ...(isThrough && {
      departureCity: getCityName(origin, airports),
      arrivalCity: getCityName(destination, airports),
    }),
  };
}

/** What the page with the flight details shows. */
export function buildFlightDetails(flight: FoundFlight, airports: readonly Airport[]): ShownFlight {
  const { legs, origin, destination, times, duration, status } = flight;
  return {
    flightDetails: {
      departureCity: getCityName(origin, airports) || origin,
      arrivalCity: getCityName(destination, airports) || destination,
      stopsCount: legs.length - 1,
      duration,
      status,
      // The scheduled day, as on the card, even if a delayed flight leaves after midnight.
      departureDate: times.scheduledDeparture,
    },
    journeyLegs: legs,
  };
}
