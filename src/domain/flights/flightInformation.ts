import {
  Cache,
  CacheFlightInformation,
  CacheWriteMode,
  mapCacheFlightInformationToMemory,
  ignoreFutureTime,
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
/** In days after the last one that was asked for. By then no screen shows any of the flights. */
const KEPT_DAYS = 2;

export interface Timestamped {
  /** When the phone heard it, in milliseconds since 1970. */
  receivedAt: number;
  /** What others told before this time is disproved, and stays so when all of it is old. */
  disprovesUntil?: number;
}

/** For so long nobody is asked again. */
export const FRESH_MS = CacheFlightInformation.expiryInSeconds * 1000;

export const isFresh = ({ receivedAt }: Timestamped): boolean =>
  receivedAt >= clock.now().getTime() - FRESH_MS;

interface FlightInformationOptions {
  /** Left out: all airports. */
  departureAirport?: string;
  /** By the clock of the airport. Flights of the next two days come with those of the first. */
  startDate: WallClock;
  ignoreCache?: boolean;
  isConnected: boolean | undefined;
}

/** How the airline's flights from an airport stand, as known within the last minute if possible. */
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

/** All answers that are on the phone, however old. */
export const getStoredFeeds = async (): Promise<(FlightInformation & Timestamped)[]> =>
  (await Cache.objects('CacheFlightInformation')).map(mapStoredFeed);
