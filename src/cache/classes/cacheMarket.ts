import { market } from '@/model/records';

import { storedClass } from '../store/storedClass';
import { ignoreFutureTime, minutesAgo, writeTime } from './age';

export class CacheMarket extends storedClass(market, { storeFields: writeTime }) {
  /** In minutes. */
  static readonly expiration = 5;

  isExpired(): boolean {
    return ignoreFutureTime(this.lastModified) < minutesAgo(CacheMarket.expiration);
  }
}
