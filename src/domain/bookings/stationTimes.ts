import { Cache, mapCacheTimezoneToMemory } from '@/cache';
import {
  convertLocalToUtc,
  convertToTimeZone,
  DateFormatVariant,
  getFormattedDate,
} from '@/model/dates';
import type { TimeZone } from '@/model/records';

import { getTimeZone } from '../reference/stations';

/** A trip is shown without a time zone rather than not at all. */
export const findTimeZone = (stationCode: string): Promise<TimeZone | undefined> =>
  getTimeZone(stationCode).catch(() => undefined);

export async function findStoredTimeZone(stationCode: string): Promise<TimeZone | undefined> {
  const station = await Cache.find('CacheStation', stationCode);
  const timeZone = await Cache.find('CacheTimeZone', station?.locationDetails.timeZoneCode);
  return timeZone && mapCacheTimezoneToMemory(timeZone);
}

/** West of all stations. By its clock nothing is past that may still be to come. */
export const WESTERNMOST_TIME_ZONE: TimeZone = {
  timeZoneCode: '',
  standardVariation: -12 * 60,
  timeZoneVariations: [],
};

/** When a station's clock shows a time. Where its zone is not known, the device is taken to be there. */
export function getInstant(stationTime: string, timeZone: TimeZone | undefined): Date {
  if (timeZone) return convertToTimeZone(timeZone, stationTime);
  return new Date(
    getFormattedDate(convertLocalToUtc(stationTime), DateFormatVariant.ISO8601FullDate),
  );
}
