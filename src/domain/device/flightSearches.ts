import {
  Cache,
  CacheFlightSearchQuery,
  CacheWriteMode,
  mapCacheFlightSearchQueryToMemory,
  useCacheQuery,
} from '@/cache';
import type { RouteSearchCriteria } from '@/model/records';
import { clock } from '@/platform/clock';

import { storeIfPossible } from '../common/loads';

/** Flights whose status somebody looks up: those between two airports, or those of one number. */
export type FlightSearch =
  | { type: 'ByRoute'; departure: RouteSearchCriteria; arrival: RouteSearchCriteria }
  | { type: 'ByNumber'; carrierIdentifier: string };

/** Remembers a search in place of the last one of its kind. A phone that is too full for it goes without. */
export async function persistStatusQuery(search: FlightSearch): Promise<void> {
  const stored = { ...search, date: clock.now().getTime() };
  await storeIfPossible(
    Cache.write(transaction =>
      transaction.create('CacheFlightSearchQuery', stored, CacheWriteMode.LOOSE),
    ),
  );
}

/** What the traveller has searched for today. */
export function useFlightStatusQueryCache() {
  const today = CacheFlightSearchQuery.filterByExpiration();
  const searches = useCacheQuery('CacheFlightSearchQuery', today);
  const findSearch = (wanted: FlightSearch['type']) => {
    const search = searches.find(({ type }) => type === wanted);
    return search && mapCacheFlightSearchQueryToMemory(search);
  };
  return { byRouteQuery: findSearch('ByRoute'), byNumberQuery: findSearch('ByNumber') };
}
