import type {
  Airport,
  BoardingPasses,
  Booking,
  FlightInformation,
  FlightSearchQuery,
  Market,
  NavitaireUser,
  Notification,
  SsrAvailability,
  SsrInfo,
  Station,
  TimeZone,
} from '@/model/records';

import type { CacheAirport } from '../../classes/cacheAirport';
import type { CacheBoardingPasses } from '../../classes/cacheBoardingPasses';
import type { CacheBooking } from '../../classes/cacheBooking';
import type { CacheFlightInformation } from '../../classes/cacheFlightInformation';
import type { CacheMarket } from '../../classes/cacheMarket';
import type { CacheNavitaireUser } from '../../classes/cacheNavitaireUser';
import type { CacheNotification } from '../../classes/cacheNotification';
import type { CacheFlightSearchQuery } from '../../classes/cacheSession';
import type { CacheSsrAvailability, CacheSsrInfo } from '../../classes/cacheSsr';
import type { CacheStation, CacheTimeZone } from '../../classes/cacheStation';

/**
 * Makes a mapper from a stored object to its record, without the fields that only the store needs. The mapper returns the same
 * record every time, so that a list that is mapped again redraws only the rows that have changed. All callers share the record:
 * clone it before you change it.
 */
function memoizeMapper<Stored extends object, Mapped extends object>(
  map: (stored: Stored) => Mapped,
): (stored: Stored) => Mapped {
  const records = new WeakMap<Stored, Mapped>();
  return stored => {
    const cached = records.get(stored);
    if (cached) return cached;
    const record = map(stored);
    records.set(stored, __DEV__ ? Object.freeze(record) : record);
    return record;
  };
}

export const mapCacheAirportsToMemory = memoizeMapper(
  ({ lastModified, ...airport }: CacheAirport): Airport => airport,
);

export const mapCacheBoardingPassesToMemory = memoizeMapper(
  ({ ...boardingPasses }: CacheBoardingPasses): BoardingPasses => boardingPasses,
);

export const mapCacheBookingToMemory = memoizeMapper(
  ({ lastModified, ...booking }: CacheBooking): Booking => booking,
);

export const mapCacheFlightInformationToMemory = memoizeMapper(
  ({ flights }: CacheFlightInformation): FlightInformation => ({ flights }),
);

export const mapCacheFlightSearchQueryToMemory = memoizeMapper(
  ({ ...search }: CacheFlightSearchQuery): FlightSearchQuery => search,
);

export const mapCacheMarketToMemory = memoizeMapper(
  ({ lastModified, ...market }: CacheMarket): Market => market,
);

export const mapCacheNavitaireUserToMemory = memoizeMapper(
  ({ lastModified, ...user }: CacheNavitaireUser): NavitaireUser => user,
);

export const mapCacheNotificationToMemory = memoizeMapper(
  ({ ...notification }: CacheNotification): Notification => notification,
);

export const mapCacheSsrAvailabilityToMemory = memoizeMapper(
  ({ id, lastModified, ...availability }: CacheSsrAvailability): SsrAvailability => availability,
);

export const mapCacheSsrInfoToMemory = memoizeMapper(
  ({ id, lastModified, ...ssrInfo }: CacheSsrInfo): SsrInfo => ssrInfo,
);

export const mapCacheStationToMemory = memoizeMapper(
  ({ lastModified, ...station }: CacheStation): Station => station,
);

export const mapCacheTimezoneToMemory = memoizeMapper(
  ({ lastModified, ...timeZone }: CacheTimeZone): TimeZone => timeZone,
);
