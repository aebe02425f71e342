import { navitaireUser } from '@/model/records';

import { storedClass } from '../store/storedClass';
import { ignoreFutureTime, minutesAgo, writeTime } from './age';

/** The signed-in member. While this object is stored, even if it has expired, the traveller counts as signed in. */
export class CacheNavitaireUser extends storedClass(navitaireUser, {
  primaryKey: 'customerNumber',
  storeFields: writeTime,
}) {
  /** In minutes. */
  static readonly expiry = 30;

  isExpired(): boolean {
    return ignoreFutureTime(this.lastModified) < minutesAgo(CacheNavitaireUser.expiry);
  }
}
