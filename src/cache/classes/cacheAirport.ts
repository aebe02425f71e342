import { airport } from '@/model/records';

import { storedClass } from '../store/storedClass';
import { ignoreFutureTime, minutesAgo, writeTime } from './age';

export class CacheAirport extends storedClass(airport, {
  primaryKey: 'iataCode',
  storeFields: writeTime,
}) {
  /** In minutes. */
  static readonly expiry = 30;

  isExpired(): boolean {
    return ignoreFutureTime(this.lastModified) < minutesAgo(CacheAirport.expiry);
  }
}
