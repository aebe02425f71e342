import { useEffect, useMemo } from 'react';

import { Cache, CacheWriteMode, mapCacheAirportsToMemory, useCacheQuery } from '@/cache';
import { STATIONS_FORCE_DISPLAY } from '@/model/limits';
import type { Airport } from '@/model/records';
import { airportEndpoints } from '@/services/airline';

import { loadInBackground, shareLoads, storeIfPossible } from '../common/loads';
import { read } from '../common/requests';

/** Loads the airports again and stores them. Screens get them with `useAirports`. */
export async function fetchAirports(): Promise<void> {
  await loadAirports();
}

/**
 * The stored airports. If there are none, loads and returns all airports of the airline, even those that `isShown` keeps out of the
 * store.
 */
export async function getAirports(): Promise<Airport[]> {
  const stored = await Cache.objects('CacheAirport');
  if (stored.length === 0) return loadAirports();
  if (stored.some(airport => airport.isExpired())) loadInBackground(loadAirports());
  return stored.map(mapCacheAirportsToMemory);
}

const loadAirports = shareLoads(async () => {
  const response = await read(airportEndpoints.getAirports, undefined);
  // The airline may list an airport twice.
  const airports = [...new Map(response.map(airport => [airport.iataCode, airport])).values()];
  const storing = Cache.write(transaction => {
    transaction.deleteAll('CacheAirport');
    airports
      .filter(isShown)
      .forEach(airport => transaction.create('CacheAirport', airport, CacheWriteMode.STRICT));
  });
  await storeIfPossible(storing);
  return airports;
});

const isShown = ({ activeOnWeb, iataCode }: Airport) =>
  activeOnWeb || STATIONS_FORCE_DISPLAY.includes(iataCode);

/** The stored airports. If they are outdated, they are loaded again in the background. */
export function useAirports(): Airport[] {
  const stored = useCacheQuery('CacheAirport');
  useEffect(() => {
    if (stored.some(airport => airport.isExpired())) loadInBackground(loadAirports());
  }, [stored]);
  return useMemo(() => stored.map(mapCacheAirportsToMemory), [stored]);
}
