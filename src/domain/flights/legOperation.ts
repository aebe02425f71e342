import { Cache, CacheWriteMode, mapTripStatusResponseToMemory, ignoreFutureTime } from '@/cache';
import { GetTripStatusByLegKeys, GraphNetworkError } from '@/graphql';
import { addDaysToDate } from '@/model/dates';
import type { LegOperation } from '@/model/records';
import { clock } from '@/platform/clock';

import { shareLoads, storeIfPossible } from '../common/loads';
import { readGraph } from '../common/requests';
import type { Timestamped } from './flightInformation';

/** How a leg stands. Nothing when the reservation system does not follow it. */
export async function fetchLegOperation(
  legKey: string,
): Promise<(LegOperation & Timestamped) | undefined> {
  try {
    const response = await readGraph(GetTripStatusByLegKeys, { legKey });
    const status = mapTripStatusResponseToMemory(legKey, response?.tripInformationStatusv2);
    return status && { ...status, receivedAt: clock.now().getTime() };
  } catch (error) {
    // It does not follow the legs of other airlines, and fails when asked.
    if (error instanceof GraphNetworkError && error.statusCode === 500) return undefined;
    throw error;
  }
}

/** Since then nobody has asked about the leg: no trip on a screen has it. */
const KEPT_DAYS = 7;

/** The same, and the phone keeps the answer. */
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

/** What the phone last heard, however long ago. */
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

/** Once the booking is retrieved again, nothing else tells that the live feed was already out of date. */
export const markFeedOutdated = (legKey: string, disprovesUntil: number) =>
  storeIfPossible(
    Cache.write(transaction => {
      const stored = transaction.find('CacheLegOperation', legKey);
      if (stored) transaction.amend('CacheLegOperation', stored, { disprovesUntil });
    }),
  );
