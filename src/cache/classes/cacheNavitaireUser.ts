import { navitaireUser } from '@/model/records';

import type { CacheQuery } from '../store/cacheQuery';
import { storedClass } from '../store/storedClass';
import { minutesAgo, pastTime, writeTime, writtenSince } from './age';

/** The signed-in member. While one is stored, of whatever age, the app is not used anonymously. */
export class CacheNavitaireUser extends storedClass(navitaireUser, {
  primaryKey: 'customerNumber',
  storeFields: writeTime,
}) {
  /** In minutes. */
  static readonly expiry = 30;

  static expirationTime(): number {
    return minutesAgo(CacheNavitaireUser.expiry);
  }

  static filterByExpirationQuery(): CacheQuery {
    return writtenSince(CacheNavitaireUser.expirationTime());
  }

  isExpired(): boolean {
    return pastTime(this.lastModified) < CacheNavitaireUser.expirationTime();
  }
}
