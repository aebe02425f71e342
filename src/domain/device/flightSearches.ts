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

/** What the traveller has entered to look up the status of flights: two airports, or a flight number. */
export type FlightSearch =
  | { type: 'ByRoute'; departure: RouteSearchCriteria; arrival: RouteSearchCriteria }
  | { type: 'ByNumber'; carrierIdentifier: string };

/** Stores the search, and replaces the last one of its type. Does not throw if the phone is too full. */
export async function persistStatusQuery(search: FlightSearch): Promise<void> {
  const stored = { ...search, date: clock.now().getTime() };
  await storeIfPossible(
    Cache.write(transaction =>
      transaction.create('CacheFlightSearchQuery', stored, CacheWriteMode.LOOSE),
    ),
  );
}

/** The last search of each type, if it was today. */
export function useFlightStatusQueryCache() {
  const today = CacheFlightSearchQuery.filterByExpiration();
  const searches = useCacheQuery('CacheFlightSearchQuery', today);
  const findSearch = (wanted: FlightSearch['type']) => {
    const search = searches.find(({ type }) => type === wanted);
    return search && mapCacheFlightSearchQueryToMemory(search);
  };
  return { byRouteQuery: findSearch('ByRoute'), byNumberQuery: findSearch('ByNumber') };
}
