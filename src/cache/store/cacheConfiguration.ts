import { CacheAirport } from '../classes/cacheAirport';
import { CacheBoardingPasses } from '../classes/cacheBoardingPasses';
import { CacheBooking } from '../classes/cacheBooking';
import { CacheFlightInformation, CacheLegOperation } from '../classes/cacheFlightInformation';
import { CacheMarket } from '../classes/cacheMarket';
import { CacheNavitaireUser } from '../classes/cacheNavitaireUser';
import { CacheNotification } from '../classes/cacheNotification';
import {
  CacheFlightSearchQuery,
  CacheMissingSubscription,
  CacheSessionBookingInfo,
  CacheSessionDefaults,
} from '../classes/cacheSession';
import { CacheSsrAvailability, CacheSsrInfo } from '../classes/cacheSsr';
import { CacheStation, CacheTimeZone } from '../classes/cacheStation';

/**
 * Every class whose objects are stored separately, not inside other objects. Each class is behind a function, so that its module
 * is loaded only when it is used.
 */
const classes = {
  CacheAirport: () => CacheAirport,
  CacheSessionDefaults: () => CacheSessionDefaults,
  CacheSessionBookingInfo: () => CacheSessionBookingInfo,
  CacheMissingSubscription: () => CacheMissingSubscription,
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

/**
 * The classes that `reset` empties at sign-in and sign-out. They contain data of the member, or data that is cheap to load again.
 */
const clearable: readonly (keyof typeof classes)[] = [
  'CacheAirport',
  'CacheTimeZone',
  'CacheStation',
  'CacheNavitaireUser',
  'CacheFlightSearchQuery',
  'CacheBooking',
  'CacheSessionBookingInfo',
  'CacheMissingSubscription',
  'CacheSsrInfo',
  'CacheSsrAvailability',
  'CacheBoardingPasses',
  'CacheFlightInformation',
  'CacheLegOperation',
];

export const CacheConfiguration = { schemaVersion: 3, classes, clearable };
