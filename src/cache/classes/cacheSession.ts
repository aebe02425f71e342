import {
  CachePropertyType as Type,
  flightSearchQuery,
  missingSubscription,
  sessionBookingInfo,
  sessionDefaults,
} from '@/model/records';
import { clock } from '@/platform/clock';

import type { CacheQuery } from '../store/cacheQuery';
import { storedClass } from '../store/storedClass';

const CACHE_SESSION_DEFAULTS_ID = 'cacheSessionDefaults';

/** The class has a single object, which is kept at sign-in and sign-out. */
export class CacheSessionDefaults extends storedClass(sessionDefaults, {
  primaryKey: 'id',
  storeFields: { id: { type: Type.String, default: CACHE_SESSION_DEFAULTS_ID } },
}) {}

export class CacheSessionBookingInfo extends storedClass(sessionBookingInfo, {
  primaryKey: 'journeyKey',
}) {
  static filterByJourneyKey(journeyKey: string): CacheQuery {
    return { predicate: 'journeyKey == $0', args: [journeyKey] };
  }
}

export class CacheMissingSubscription extends storedClass(missingSubscription, {
  primaryKey: 'recordLocator',
}) {}

/** The traveller's last flight-status search by route, and the last one by flight number. */
export class CacheFlightSearchQuery extends storedClass(flightSearchQuery, {
  primaryKey: 'type',
}) {
  /** Today's searches, by the device's calendar. */
  static filterByExpiration(): CacheQuery {
    const now = clock.now();
    return {
      predicate: 'date >= $0 && date <= $1',
      args: [new Date(now).setHours(0, 0, 0, 0), new Date(now).setHours(23, 59, 59, 999)],
    };
  }
}
