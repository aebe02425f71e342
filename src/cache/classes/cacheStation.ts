import { station, timeZone } from '@/model/records';

import { storedClass } from '../store/storedClass';
import { daysAgo, ignoreFutureTime, writeTime } from './age';

export class CacheStation extends storedClass(station, {
  primaryKey: 'stationCode',
  storeFields: writeTime,
}) {
  isExpired(): boolean {
    return ignoreFutureTime(this.lastModified) < daysAgo(1);
  }
}

export class CacheTimeZone extends storedClass(timeZone, {
  primaryKey: 'timeZoneCode',
  storeFields: writeTime,
}) {
  /** In days. */
  static readonly expiration = 1;

  isExpired(): boolean {
    return ignoreFutureTime(this.lastModified) < daysAgo(CacheTimeZone.expiration);
  }
}
