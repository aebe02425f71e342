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
 * These mappers give a stored object's record, without what only the store needs. An object has one record, however
 * often it is asked for: a list that is mapped again then redraws only the rows that changed. Records are shared, like
 * the objects: clone one to change it.
 */
function sharedRecord<Stored extends object, Mapped extends object>(
  map: (stored: Stored) => Mapped,
): (stored: Stored) => Mapped {
  const records = new WeakMap<Stored, Mapped>();
  return stored => {
    const known = records.get(stored);
    if (known) return known;
    const record = map(stored);
    records.set(stored, __DEV__ ? Object.freeze(record) : record);
    return record;
  };
}

export const mapCacheAirportsToMemory = sharedRecord(
  ({ lastModified, ...airport }: CacheAirport): Airport => airport,
);

export const mapCacheBoardingPassesToMemory = sharedRecord(
  ({ ...boardingPasses }: CacheBoardingPasses): BoardingPasses => boardingPasses,
);

export const mapCacheBookingToMemory = sharedRecord(
  ({ lastModified, ...booking }: CacheBooking): Booking => booking,
);

export const mapCacheFlightInformationToMemory = sharedRecord(
  ({ flights }: CacheFlightInformation): FlightInformation => ({ flights }),
);

export const mapCacheFlightSearchQueryToMemory = sharedRecord(
  ({ ...search }: CacheFlightSearchQuery): FlightSearchQuery => search,
);

export const mapCacheMarketToMemory = sharedRecord(
  ({ lastModified, ...market }: CacheMarket): Market => market,
);

export const mapCacheNavitaireUserToMemory = sharedRecord(
  ({ lastModified, ...user }: CacheNavitaireUser): NavitaireUser => user,
);

export const mapCacheNotificationToMemory = sharedRecord(
  ({ ...notification }: CacheNotification): Notification => notification,
);

export const mapCacheSsrAvailabilityToMemory = sharedRecord(
  ({ id, lastModified, ...availability }: CacheSsrAvailability): SsrAvailability => availability,
);

export const mapCacheSsrInfoToMemory = sharedRecord(
  ({ id, lastModified, ...ssrInfo }: CacheSsrInfo): SsrInfo => ssrInfo,
);

export const mapCacheStationToMemory = sharedRecord(
  ({ lastModified, ...station }: CacheStation): Station => station,
);

export const mapCacheTimezoneToMemory = sharedRecord(
  ({ lastModified, ...timeZone }: CacheTimeZone): TimeZone => timeZone,
);
