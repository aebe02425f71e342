import { booking } from '@/model/records';

import type { CacheQuery } from '../store/cacheQuery';
import { storedClass } from '../store/storedClass';
import { minutesAgo, writeTime, writtenSince } from './age';

/** Shown whatever its age: an old trip is better than none. */
export class CacheBooking extends storedClass(booking, {
  primaryKey: 'recordLocator',
  storeFields: writeTime,
}) {
  /** In minutes. */
  static readonly expiry = 30;

  static filterByExpirationQuery(): CacheQuery {
    return writtenSince(minutesAgo(CacheBooking.expiry));
  }
}
