import { pastTime } from '@/cache';
import { FlightStatus } from '@/model/enumerations';
import {
  getFlightStatus,
  getFlightStatusFromDepartureStatus,
  isOperatedByBrevan,
} from '@/model/flights';
import type { BookingSegmentLeg, FlightInformationItem, UserTrip } from '@/model/records';

import { findStoredFlight, type StoredFlight } from '../flights/storedFlights';

interface KnownFlights {
  /** Of the trip, if the flight-information service has told of it. */
  first?: FlightInformationItem;
  last?: FlightInformationItem;
  status: FlightStatus;
}

/** How a trip's flights stand as far as the phone knows. Nobody is asked. */
export async function getKnownFlights(trip: UserTrip): Promise<KnownFlights> {
  const segments = trip.connectedJourneys.flatMap(journey => journey.segments);
  const legs = segments.flatMap(segment => segment.legs.map(leg => ({ segment, leg })));
  const flights = await Promise.all(
    legs.map(({ segment, leg }) => findStoredFlight(segment, leg.designator)),
  );

  const retrievedAt = pastTime(trip.booking.retrievedAt ?? 0);
  const statuses = new Set(
    legs.map(
      ({ segment, leg }, index) =>
        isOperatedByBrevan(segment)
          ? getLastToldStatus(leg, retrievedAt, flights[index])
          : FlightStatus.SeeDetails, // only the partner knows
    ),
  );
  const [status = FlightStatus.OnTime] = statuses;
  return {
    first: flights[0],
    last: flights.at(-1),
    status: statuses.size > 1 ? FlightStatus.SeeDetails : status,
  };
}

function getLastToldStatus(
  { operationsInfo }: BookingSegmentLeg,
  retrievedAt: number,
  flight: StoredFlight | undefined,
): FlightStatus {
  return flight && flight.toldAt >= retrievedAt
    ? getFlightStatus(flight)
    : getFlightStatusFromDepartureStatus(operationsInfo?.departureStatus ?? 0);
}
