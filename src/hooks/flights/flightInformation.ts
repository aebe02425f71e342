import { Cache, CacheWriteMode, mapCacheFlightInformationToMemory } from '@/cache';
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

interface WantedFlights {
  /** Left out: all airports. */
  departureAirport?: string;
  /** By the clock of the airport. Flights of the next two days come with those of the first. */
  startDate: WallClock;
  ignoreCache?: boolean;
  isConnected: boolean | undefined;
}

export interface Outdated {
  /** The service could not be asked: this is what it told some time ago. */
  isOutdated?: boolean;
}

/** How the airline's flights from an airport stand, as known within the last minute if possible. */
export async function fetchFlightInformation({
  departureAirport = '',
  startDate,
  ignoreCache = false,
  isConnected,
}: WantedFlights): Promise<FlightInformation & Outdated> {
  const firstDay = getFormattedDate(startDate, DateFormatVariant.ISO8601ShortDate);
  const objects = await Cache.objects('CacheFlightInformation');
  const stored = objects.find(({ identifier }) => identifier === departureAirport + firstDay);
  if (!stored) return loadFlights(departureAirport, firstDay);

  const isOutdated = stored.isExpired();
  const flights = { ...mapCacheFlightInformationToMemory(stored), isOutdated };
  const isFresh = !ignoreCache && !isOutdated;
  if (isFresh || isConnected === false) return flights;
  return loadOrKeep(loadFlights(departureAirport, firstDay), flights);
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
  return information;
});
