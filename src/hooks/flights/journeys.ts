import { mapJourneyResponseToMemory, mapTripInfoByLegResponseToMemory } from '@/cache';
import { GetTripInfoByLegSimpleV2, GetTripInfos, type TripInfoVariables } from '@/graphql';
import type { Journey, TripInfoByLeg } from '@/model/records';

import { readGraph } from '../common/requests';

/** What is flown on a date, between two stations or under a flight number. */
export async function getJourneys(wanted: TripInfoVariables): Promise<Journey[]> {
  const answer = await readGraph(GetTripInfos, wanted);
  return answer?.tripInformationSimple?.[0]?.journeys?.map(mapJourneyResponseToMemory) ?? [];
}

/** Who operates a leg. */
export async function getTripInfoByLeg(
  leg: Omit<TripInfoVariables, 'numberOfJourneys' | 'flightType'>,
): Promise<TripInfoByLeg[]> {
  const answer = await readGraph(GetTripInfoByLegSimpleV2, leg);
  return answer?.tripInformationByLegSimplev2?.map(mapTripInfoByLegResponseToMemory) ?? [];
}
