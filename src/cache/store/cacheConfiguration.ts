import { CacheAirport } from '../classes/cacheAirport';
import { CacheBoardingPasses } from '../classes/cacheBoardingPasses';
import { CacheBooking } from '../classes/cacheBooking';
import { CacheFlightInformation, CacheLegOperation } from '../classes/cacheFlightInformation';
import { CacheMarket } from '../classes/cacheMarket';
import { CacheNavitaireUser } from '../classes/cacheNavitaireUser';
import { CacheNotification } from '../classes/cacheNotification';
import {
  CacheFlightSearchQuery,
  CacheSessionBookingInfo,
  CacheSessionDefaults,
} from '../classes/cacheSession';
import { CacheSsrAvailability, CacheSsrInfo } from '../classes/cacheSsr';
import { CacheStation, CacheTimeZone } from '../classes/cacheStation';

/** Every class that has objects of its own. A class is built when its objects are first asked for. */
const classes = {
  CacheAirport: () => CacheAirport,
  CacheSessionDefaults: () => CacheSessionDefaults,
  CacheSessionBookingInfo: () => CacheSessionBookingInfo,
  CacheFlightSearchQuery: () => CacheFlightSearchQuery,
  CacheNavitaireUser: () => CacheNavitaireUser,
  CacheStation: () => CacheStation,
  CacheTimeZone: () => CacheTimeZone,
  CacheBooking: () => CacheBooking,
  CacheNotification: () => CacheNotification,
  CacheSsrInfo: () => CacheSsrInfo,
  CacheSsrAvailability: () => CacheSsrAvailability,
  CacheBoardingPasses: () => CacheBoardingPasses,
  CacheMarket: () => CacheMarket,
  CacheFlightInformation: () => CacheFlightInformation,
  CacheLegOperation: () => CacheLegOperation,
};

/** What belongs to the member who signs in or out, or is cheap to fetch again. */
const clearable: readonly (keyof typeof classes)[] = [
  'CacheAirport',
  'CacheTimeZone',
  'CacheStation',
  'CacheNavitaireUser',
  'CacheFlightSearchQuery',
  'CacheBooking',
  'CacheSessionBookingInfo',
  'CacheSsrInfo',
  'CacheSsrAvailability',
  'CacheBoardingPasses',
  'CacheFlightInformation',
  'CacheLegOperation',
];

export const CacheConfiguration = { schemaVersion: 2, classes, clearable };
