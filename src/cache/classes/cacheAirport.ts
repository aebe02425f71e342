import { airport } from '@/model/records';

import type { CacheQuery } from '../store/cacheQuery';
import { storedClass } from '../store/storedClass';
import { minutesAgo, pastTime, writeTime, writtenSince } from './age';

export class CacheAirport extends storedClass(airport, {
  primaryKey: 'iataCode',
  storeFields: writeTime,
}) {
  /** In minutes. */
  static readonly expiry = 30;

  static filterByExpirationQuery(): CacheQuery {
    return writtenSince(minutesAgo(CacheAirport.expiry));
  }

  isExpired(): boolean {
    return pastTime(this.lastModified) < minutesAgo(CacheAirport.expiry);
  }
}
