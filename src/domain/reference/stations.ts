import { Cache, CacheWriteMode, mapCacheStationToMemory, mapCacheTimezoneToMemory } from '@/cache';
import type { Station, TimeZone } from '@/model/records';
import { stationEndpoints } from '@/services/reservations';

import { loadInBackground, shareLoads, storeIfPossible } from '../common/loads';
import { read } from '../common/requests';

export async function fetchStation(stationCode: string): Promise<Station> {
  const stored = await Cache.find('CacheStation', stationCode);
  if (!stored) return loadStation(stationCode);
  if (stored.isExpired()) loadInBackground(loadStation(stationCode));
  return mapCacheStationToMemory(stored);
}

const loadStation = shareLoads(async (stationCode: string) => {
  const station = await read(stationEndpoints.getStation, stationCode);
  await storeIfPossible(
    Cache.write(transaction => transaction.create('CacheStation', station, CacheWriteMode.LOOSE)),
  );
  return station;
});

export async function fetchTimeZone(timeZoneCode: string): Promise<TimeZone> {
  const stored = await Cache.find('CacheTimeZone', timeZoneCode);
  if (!stored) return loadTimeZone(timeZoneCode);
  if (stored.isExpired()) loadInBackground(loadTimeZone(timeZoneCode));
  return mapCacheTimezoneToMemory(stored);
}

const loadTimeZone = shareLoads(async (timeZoneCode: string) => {
  const timeZone = await read(stationEndpoints.getTimeZone, timeZoneCode);
  await storeIfPossible(
    Cache.write(transaction => transaction.create('CacheTimeZone', timeZone, CacheWriteMode.LOOSE)),
  );
  return timeZone;
});

export async function getTimeZone(stationCode: string): Promise<TimeZone> {
  const { locationDetails } = await fetchStation(stationCode);
  return fetchTimeZone(locationDetails.timeZoneCode);
}
