import { GetTripStatusByLegKeys, GraphNetworkError, type TripStatus } from '@/graphql';
import { fanOut } from '@/services/request';

import { readGraph } from '../common/requests';

export interface LegTripStatus {
  legKey: string;
  status: TripStatus;
}

/** How the legs stand, in their order. Those of which the reservation system knows nothing are left out. */
export async function fetchTripStatusByLegKeys(
  legKeys: readonly string[],
): Promise<LegTripStatus[]> {
  const statuses = await fanOut(legKeys, async legKey => {
    const status = await getTripStatus(legKey);
    return status ? [{ legKey, status }] : [];
  });
  return statuses.flat();
}

/** Nothing when the reservation system does not follow the leg. */
export async function getTripStatus(legKey: string): Promise<TripStatus | undefined> {
  try {
    const answer = await readGraph(GetTripStatusByLegKeys, { legKey });
    return answer?.tripInformationStatusv2 ?? undefined;
  } catch (error) {
    // It does not follow the legs of other airlines, and fails when asked.
    if (error instanceof GraphNetworkError && error.statusCode === 500) return undefined;
    throw error;
  }
}
