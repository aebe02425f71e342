import { useMemo } from 'react';

import {
  Cache,
  CacheWriteMode,
  getBoardingPassesOfSegments,
  type Load,
  mapCacheBoardingPassesToMemory,
  mergeBoardingPasses,
  useCacheQuery,
} from '@/cache';
import type { BoardingPass, BoardingPasses, Booking, BookingJourney } from '@/model/records';

/** Of all that is stored for a booking, the passes for one of its journeys. */
export function findStoredPasses(
  collection: readonly BoardingPasses[],
  { recordLocator }: Booking,
  { segments }: BookingJourney,
): BoardingPass[] {
  const stored = collection.find(passes => passes.recordLocator === recordLocator);
  return stored ? getBoardingPassesOfSegments(stored, segments).boardingPasses : [];
}

export async function readStoredPasses(
  booking: Booking,
  journey: BookingJourney,
): Promise<BoardingPass[]> {
  const stored = await Cache.objects('CacheBoardingPasses');
  return findStoredPasses(stored.map(mapCacheBoardingPassesToMemory), booking, journey);
}

/** The passes take the place of all that are stored for their flights. */
export async function storePasses(
  load: Load,
  { recordLocator }: Booking,
  boardingPasses: BoardingPass[],
): Promise<void> {
  if (!recordLocator) throw new Error('Only a saved booking has boarding passes');
  await load.write(transaction => {
    const object = transaction.find('CacheBoardingPasses', recordLocator);
    const stored = object
      ? mapCacheBoardingPassesToMemory(object)
      : { recordLocator, boardingPasses: [] };
    const merged = mergeBoardingPasses(stored, { recordLocator, boardingPasses });
    transaction.create('CacheBoardingPasses', merged, CacheWriteMode.LOOSE);
  });
}

/** What can be shown without a network. */
export function useBoardingPasses() {
  const stored = useCacheQuery('CacheBoardingPasses');
  const storedBoardingPassCollection = useMemo(
    () => stored.map(mapCacheBoardingPassesToMemory),
    [stored],
  );
  return { storedBoardingPassCollection };
}
