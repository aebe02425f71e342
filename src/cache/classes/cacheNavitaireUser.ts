import { navitaireUser } from '@/model/records';

import { storedClass } from '../store/storedClass';
import { ignoreFutureTime, minutesAgo, writeTime } from './age';

/** The signed-in member. As long as one is stored, even an expired one, the traveller is not a guest. */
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
