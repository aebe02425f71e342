import { useCallback, useState } from 'react';

import {
  Cache,
  CacheSessionBookingInfo,
  CacheWriteMode,
  useCacheObjects,
  useCacheQuery,
} from '@/cache';

const createSessionDefaults = (): Promise<void> =>
  Cache.write(transaction =>
    transaction.create('CacheSessionDefaults', { hasSeenHomepage: true }, CacheWriteMode.LOOSE),
  );

/** Whether Home had already been shown before this component appeared. */
export function useSessionDefaults() {
  const [defaults] = useCacheObjects('CacheSessionDefaults');
  const [hasSeenHomepage] = useState(defaults?.hasSeenHomepage ?? false);
  return { hasSeenHomepage, createSessionDefaults };
}

/** Whether the traveller has been told that the airline moved them to a lower cabin on a journey. */
export function useSessionBookingInfo(journeyKey = '') {
  const query = CacheSessionBookingInfo.filterByJourneyKey(journeyKey);
  const wasIropDowngradeShown = useCacheQuery('CacheSessionBookingInfo', query).length > 0;
  const addBookingtoCache = useCallback(
    () =>
      Cache.write(transaction =>
        transaction.create('CacheSessionBookingInfo', { journeyKey }, CacheWriteMode.LOOSE),
      ),
    [journeyKey],
  );
  return { wasIropDowngradeShown, addBookingtoCache };
}
