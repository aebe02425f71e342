import {
  Cache,
  CacheFlightSearchQuery,
  CacheWriteMode,
  mapCacheFlightSearchQueryToMemory,
  useCacheQuery,
} from '@/cache';
import type { RouteSearchCriteria } from '@/model/records';
import { clock } from '@/platform/clock';

/** Remembers a flight-status search, by number if one is given, in place of the last one of its kind. */
export const persistStatusQuery = (
  carrierIdentifier: string | undefined,
  arrival?: RouteSearchCriteria,
  departure?: RouteSearchCriteria,
): Promise<void> =>
  Cache.write(transaction =>
    transaction.create(
      'CacheFlightSearchQuery',
      {
        date: clock.now().getTime(),
        type: carrierIdentifier ? 'ByNumber' : 'ByRoute',
        carrierIdentifier,
        arrival,
        departure,
      },
      CacheWriteMode.LOOSE,
    ),
  );

/** What the traveller has searched for today. */
export function useFlightStatusQueryCache() {
  const today = CacheFlightSearchQuery.filterByExpiration();
  const searches = useCacheQuery('CacheFlightSearchQuery', today);
  const find = (wanted: string) => {
    const search = searches.find(({ type }) => type === wanted);
    return search && mapCacheFlightSearchQueryToMemory(search);
  };
  return { byRouteQuery: find('ByRoute'), byNumberQuery: find('ByNumber'), persistStatusQuery };
}
