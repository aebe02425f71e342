import { Cache, CacheWriteMode, mapTripStatusResponseToMemory, pastTime } from '@/cache';
import { GetTripStatusByLegKeys, GraphNetworkError } from '@/graphql';
import { addDaysToDate } from '@/model/dates';
import type { LegOperation } from '@/model/records';
import { clock } from '@/platform/clock';

import { shareLoads, storeIfPossible } from '../common/loads';
import { readGraph } from '../common/requests';
import type { Told } from './flightInformation';

/** How a leg stands. Nothing when the reservation system does not follow it. */
export async function getTripStatus(legKey: string): Promise<(LegOperation & Told) | undefined> {
  try {
    const answer = await readGraph(GetTripStatusByLegKeys, { legKey });
    const status = mapTripStatusResponseToMemory(legKey, answer?.tripInformationStatusv2);
    return status && { ...status, toldAt: clock.now().getTime() };
  } catch (error) {
    // It does not follow the legs of other airlines, and fails when asked.
    if (error instanceof GraphNetworkError && error.statusCode === 500) return undefined;
    throw error;
  }
}

/** Since then nobody has asked about the leg: no trip on a screen has it. */
const KEPT_DAYS = 7;

/** The same, and the phone keeps the answer. */
export const loadTripStatus = shareLoads(async (legKey: string) => {
  const status = await getTripStatus(legKey);
  if (!status) return undefined;
  const { toldAt, ...operation } = status;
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
export async function findStoredTripStatus(
  legKey: string | undefined,
): Promise<(LegOperation & Told) | undefined> {
  const found = await Cache.find('CacheLegOperation', legKey);
  if (!found) return undefined;
  const { lastModified, disprovesUntil = 0, ...status } = found;
  return {
    ...status,
    toldAt: pastTime(lastModified),
    disprovesUntil: pastTime(disprovesUntil),
  };
}

/** Once the booking is retrieved again, nothing else tells that the live feed was already out of date. */
export const disproveFeed = (legKey: string, disprovesUntil: number) =>
  storeIfPossible(
    Cache.write(transaction => {
      const stored = transaction.find('CacheLegOperation', legKey);
      if (stored) transaction.amend('CacheLegOperation', stored, { disprovesUntil });
    }),
  );
