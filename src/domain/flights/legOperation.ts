import { Cache, CacheWriteMode, ignoreFutureTime, mapTripStatusResponseToMemory } from '@/cache';
import { GetTripStatusByLegKeys, GraphNetworkError } from '@/graphql';
import { addDaysToDate } from '@/model/dates';
import type { LegOperation } from '@/model/records';
import { clock } from '@/platform/clock';

import { shareLoads, storeIfPossible } from '../common/loads';
import { readGraph } from '../common/requests';
import type { Timestamped } from './flightInformation';

/** The reservation system's latest update for a leg. Undefined if it has none. */
export async function fetchLegOperation(
  legKey: string,
): Promise<(LegOperation & Timestamped) | undefined> {
  try {
    const response = await readGraph(GetTripStatusByLegKeys, { legKey });
    const status = mapTripStatusResponseToMemory(legKey, response?.tripInformationStatusv2);
    return status && { ...status, receivedAt: clock.now().getTime() };
  } catch (error) {
    // The reservation system has no status for legs of other airlines, and responds with this error.
    if (error instanceof GraphNetworkError && error.statusCode === 500) return undefined;
    throw error;
  }
}

/** A stored update that was not requested again for this long is deleted, because no screen shows its leg any more. */
const KEPT_DAYS = 7;

/** Like `fetchLegOperation`, but also stores the update on the phone. */
export const fetchAndStoreLegOperation = shareLoads(async (legKey: string) => {
  const status = await fetchLegOperation(legKey);
  if (!status) return undefined;
  const { receivedAt, ...operation } = status;
  const stored = await Cache.objects('CacheLegOperation');
  const keptSince = addDaysToDate(clock.now(), -KEPT_DAYS).getTime();
  const storing = Cache.write(transaction => {
    stored
      .filter(({ lastModified }) => lastModified < keptSince)
      .forEach(past => transaction.delete(past));
    transaction.create('CacheLegOperation', operation, CacheWriteMode.LOOSE);
  });
  await storeIfPossible(storing);
  return status;
});

/** The stored update for a leg, however old. */
export async function findStoredLegOperation(
  legKey: string | undefined,
): Promise<(LegOperation & Timestamped) | undefined> {
  const found = await Cache.find('CacheLegOperation', legKey);
  if (!found) return undefined;
  const { lastModified, disprovesUntil = 0, ...status } = found;
  return {
    ...status,
    receivedAt: ignoreFutureTime(lastModified),
    disprovesUntil: ignoreFutureTime(disprovesUntil),
  };
}

/**
 * Stores that everything the live feed reported about the leg before `disprovesUntil` is outdated. At first, the time when the
 * booking was retrieved also shows this, but the next retrieval overwrites that time.
 */
export const markFeedOutdated = (legKey: string, disprovesUntil: number) =>
  storeIfPossible(
    Cache.write(transaction => {
      const stored = transaction.find('CacheLegOperation', legKey);
      if (stored) transaction.amend('CacheLegOperation', stored, { disprovesUntil });
    }),
  );
