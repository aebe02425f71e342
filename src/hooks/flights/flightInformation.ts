import {
  Cache,
  CacheFlightInformation,
  CacheWriteMode,
  mapCacheFlightInformationToMemory,
  pastTime,
  type StoredObject,
} from '@/cache';
import { addDaysToDate, DateFormatVariant, getFormattedDate, type WallClock } from '@/model/dates';
import type { FlightInformation } from '@/model/records';
import { clock } from '@/platform/clock';
import { flightInformationEndpoints } from '@/services/airline';

import { loadOrKeep, shareLoads, storeIfPossible } from '../common/loads';
import { read } from '../common/requests';

const DAYS_ASKED_FOR = 2;
const DAY_MS = 86_400_000;
/** In days after the last one that was asked for. By then no screen shows any of the flights. */
const KEPT_DAYS = 2;

export interface Told {
  /** When the phone heard it, in milliseconds since 1970. */
  toldAt: number;
  /** What others told before this time is disproved, and stays so when all of it is old. */
  disprovesUntil?: number;
}

/** For so long nobody is asked again. */
export const FRESH_MS = CacheFlightInformation.expiryInSeconds * 1000;

export const isFresh = ({ toldAt }: Told): boolean => toldAt >= clock.now().getTime() - FRESH_MS;

interface WantedFlights {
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
}: WantedFlights): Promise<FlightInformation & Told> {
  const firstDay = getFormattedDate(startDate, DateFormatVariant.ISO8601ShortDate);
  const stored = await Cache.find('CacheFlightInformation', departureAirport + firstDay);
  if (!stored) return loadFlights(departureAirport, firstDay);

  const known = readStored(stored);
  if (isConnected === false || (isFresh(known) && !ignoreCache)) return known;
  return loadOrKeep(loadFlights(departureAirport, firstDay), known);
}

const loadFlights = shareLoads(async (departureAirport: string, firstDay: string) => {
  const startDate = new Date(firstDay);
  const endDate = new Date(startDate.getTime() + DAYS_ASKED_FOR * DAY_MS);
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
  return { ...information, toldAt: clock.now().getTime() };
});

const readStored = (stored: StoredObject<'CacheFlightInformation'>): FlightInformation & Told => ({
  ...mapCacheFlightInformationToMemory(stored),
  toldAt: pastTime(stored.lastModified),
});

/** All answers that are on the phone, however old. */
export const getStoredFeeds = async (): Promise<(FlightInformation & Told)[]> =>
  (await Cache.objects('CacheFlightInformation')).map(readStored);
