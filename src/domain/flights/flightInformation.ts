import {
  Cache,
  CacheFlightInformation,
  CacheWriteMode,
  ignoreFutureTime,
  mapCacheFlightInformationToMemory,
  type StoredObject,
} from '@/cache';
import { addDaysToDate, DateFormatVariant, getFormattedDate, type WallClock } from '@/model/dates';
import type { FlightInformation } from '@/model/records';
import { clock } from '@/platform/clock';
import { flightInformationEndpoints } from '@/services/airline';

import { loadOrUseStored, shareLoads, storeIfPossible } from '../common/loads';
import { read } from '../common/requests';

const REQUESTED_DAYS = 2;
const DAY_MS = 86_400_000;
/** A stored feed is deleted this long after its last day. By then, no screen shows any of its flights. */
const KEPT_DAYS = 2;

export interface Timestamped {
  /** When the phone received the update, in milliseconds since 1970. */
  receivedAt: number;
  /** Only in updates of the reservation system: what the live feed reported before this time is outdated. */
  disprovesUntil?: number;
}

/** Normally, updates are not requested again for this long. */
export const FRESH_MS = CacheFlightInformation.expiryInSeconds * 1000;

export const isFresh = ({ receivedAt }: Timestamped): boolean =>
  receivedAt >= clock.now().getTime() - FRESH_MS;

interface FlightInformationOptions {
  /** All airports if undefined. */
  departureAirport?: string;
  /** In the time zone of the airport. The flights of the next two days are included. */
  startDate: WallClock;
  ignoreCache?: boolean;
  isConnected: boolean | undefined;
}

/** The live feed of the airline's flights from an airport, at most a minute old if possible. */
export async function fetchFlightInformation({
  departureAirport = '',
  startDate,
  ignoreCache = false,
  isConnected,
}: FlightInformationOptions): Promise<FlightInformation & Timestamped> {
  const firstDay = getFormattedDate(startDate, DateFormatVariant.ISO8601ShortDate);
  const stored = await Cache.find('CacheFlightInformation', departureAirport + firstDay);
  if (!stored) return loadFlights(departureAirport, firstDay);

  const known = mapStoredFeed(stored);
  if (isConnected === false || (isFresh(known) && !ignoreCache)) return known;
  return loadOrUseStored(loadFlights(departureAirport, firstDay), known);
}

const loadFlights = shareLoads(async (departureAirport: string, firstDay: string) => {
  const startDate = new Date(firstDay);
  const endDate = new Date(startDate.getTime() + REQUESTED_DAYS * DAY_MS);
  const information = await read(flightInformationEndpoints.getFlightInformation, {
    departureAirport: departureAirport || undefined,
    startDate: firstDay,
    endDate: getFormattedDate(endDate, DateFormatVariant.ISO8601ShortDate, false),
  });

  const objects = await Cache.objects('CacheFlightInformation');
  const keptSince = addDaysToDate(clock.now(), -KEPT_DAYS);
  const storing = Cache.write(transaction => {
    objects.filter(({ endDate }) => endDate < keptSince).forEach(past => transaction.delete(past));
    const identifier = departureAirport + firstDay;
    const record = { ...information, departureAirport, startDate, endDate, identifier };
    transaction.create('CacheFlightInformation', record, CacheWriteMode.LOOSE);
  });
  await storeIfPossible(storing);
  return { ...information, receivedAt: clock.now().getTime() };
});

const mapStoredFeed = (
  stored: StoredObject<'CacheFlightInformation'>,
): FlightInformation & Timestamped => ({
  ...mapCacheFlightInformationToMemory(stored),
  receivedAt: ignoreFutureTime(stored.lastModified),
});

/** All stored responses, however old. */
export const getStoredFeeds = async (): Promise<(FlightInformation & Timestamped)[]> =>
  (await Cache.objects('CacheFlightInformation')).map(mapStoredFeed);
