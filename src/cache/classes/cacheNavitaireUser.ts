import { navitaireUser } from '@/model/records';

import { storedClass } from '../store/storedClass';
import { minutesAgo, ignoreFutureTime, writeTime } from './age';

/** The signed-in member. While one is stored, of whatever age, the app is not used anonymously. */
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
