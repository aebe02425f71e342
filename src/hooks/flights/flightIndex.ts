import { getFlightIdentifier } from '@/model/flights';
import type { FlightInformationItem } from '@/model/records';

import type { FindLiveFlight } from '../trips/journeyLegs';
import { readFlightNumber } from './storedFlights';

/** The feed of all airports holds thousands of flights: they are gone through once, not for every leg. */
export function indexFlights(flights: readonly FlightInformationItem[]): FindLiveFlight {
  const byName = new Map(
    flights.map(flight => {
      const { flightNumber, flightDate, departureStation, arrivalStation } = flight;
      const number = readFlightNumber(flightNumber);
      return [nameFlight(number, flightDate, departureStation, arrivalStation), flight];
    }),
  );
  return (segment, { origin, destination, departure }) =>
    byName.get(nameFlight(getFlightIdentifier(segment), departure, origin, destination));
}

/** A number is flown every day, and on every leg of a flight with stops. */
const nameFlight = (flightNumber: string, date = '', ...stations: (string | undefined)[]) =>
  [flightNumber, date.slice(0, 'yyyy-MM-dd'.length), ...stations].join();
