import type { AvailableFlight, FlightAvailabilityLeg } from '@/model/records';
import { sleep } from '@/model/utilities';
import { mapConcurrently } from '@/services/request';

import { loadIfPossible } from '../common/loads';
import { getTripInfoByLeg } from '../flights/journeys';

/** Short, because the traveller can choose a flight without knowing the operating carrier. */
const TIMEOUT_MS = 5_000;

/** Adds the operating carrier to each leg. It stays undefined if it does not arrive in time. */
export async function addOperatingCarriers(
  flights: readonly AvailableFlight[],
): Promise<AvailableFlight[]> {
  const legs = flights.flatMap(({ availableJourney }) =>
    availableJourney.segments.flatMap(segment => segment.legs),
  );
  // Many connections begin or end with the same flight, so request each leg only once.
  const distinctLegs = new Map(legs.map(leg => [serializeLegQuery(leg), leg]));
  const carriers = new Map<string, string | undefined>();
  let isAwaited = true;
  const carrierRequests = mapConcurrently([...distinctLegs], async ([key, leg]) => {
    if (isAwaited) carriers.set(key, await loadIfPossible(fetchOperatingCarrier(leg), undefined));
  });
  await Promise.race([carrierRequests, sleep(TIMEOUT_MS)]);
  isAwaited = false;

  const addCarrier = (leg: FlightAvailabilityLeg): FlightAvailabilityLeg => ({
    ...leg,
    legInfo: { ...leg.legInfo, operatingCarrier: carriers.get(serializeLegQuery(leg)) },
  });
  return flights.map(flight => {
    const segments = flight.availableJourney.segments.map(segment => ({
      ...segment,
      legs: segment.legs.map(addCarrier),
    }));
    return { ...flight, availableJourney: { ...flight.availableJourney, segments } };
  });
}

async function fetchOperatingCarrier(leg: FlightAvailabilityLeg): Promise<string | undefined> {
  const [found] = await getTripInfoByLeg(buildLegQuery(leg));
  return found?.operatingInformation?.carrierCode;
}

/** Builds the reservation system's query for a leg. */
export const buildLegQuery = (leg: FlightAvailabilityLeg) => ({
  beginDate: leg.scheduledTimeDeparture,
  carrierCode: leg.flightDesignator.carrierCode,
  identifier: leg.flightDesignator.flightNumber?.trim(),
  origin: leg.departureStation,
  destination: leg.arrivalStation,
});

const serializeLegQuery = (leg: FlightAvailabilityLeg): string =>
  Object.values(buildLegQuery(leg)).join(' ');
