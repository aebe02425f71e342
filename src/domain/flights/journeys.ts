import { mapJourneyResponseToMemory, mapTripInfoByLegResponseToMemory } from '@/cache';
import {
  GetTripInfoByLegSimpleV2,
  GetTripInfos,
  OperationsFlightType,
  type TripInfoVariables,
} from '@/graphql';
import { brevanCarrierCode } from '@/model/flights';
import type { Journey, TripInfoByLeg } from '@/model/records';

import { readGraph } from '../common/requests';
import type { FlightSearch } from '../device/flightSearches';

/** The most journeys to request. There are fewer than this in a day between any two stations. */
const ALL_JOURNEYS = 100;

/** The airline's journeys on a date, between two stations or with a flight number. */
export async function getJourneys(query: TripInfoVariables): Promise<Journey[]> {
  const response = await readGraph(GetTripInfos, query);
  return response?.tripInformationSimple?.[0]?.journeys?.map(mapJourneyResponseToMemory) ?? [];
}

/** The journeys that the traveller looks up for a day, such as "2030-05-02". */
export const searchJourneys = (search: FlightSearch, beginDate: string): Promise<Journey[]> =>
  getJourneys(
    search.type === 'ByRoute'
      ? {
          beginDate,
          origin: search.departure.code,
          destination: search.arrival.code,
          numberOfJourneys: ALL_JOURNEYS,
        }
      : {
          beginDate,
          carrierCode: brevanCarrierCode,
          identifier: search.carrierIdentifier,
          flightType: OperationsFlightType.Direct,
        },
  );

/** Finds out who operates a leg. */
export async function getTripInfoByLeg(
  leg: Omit<TripInfoVariables, 'numberOfJourneys' | 'flightType'>,
): Promise<TripInfoByLeg[]> {
  const response = await readGraph(GetTripInfoByLegSimpleV2, leg);
  return response?.tripInformationByLegSimplev2?.map(mapTripInfoByLegResponseToMemory) ?? [];
}
