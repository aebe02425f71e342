import { CachePropertyType as Type, ssrAvailability, ssrInfo } from '@/model/records';

import { storedClass } from '../store/storedClass';
import { ignoreFutureTime, secondsAgo, writeTime } from './age';

const keyedById = {
  primaryKey: 'id',
  storeFields: { id: Type.String, ...writeTime },
} as const;

export class CacheSsrInfo extends storedClass(ssrInfo, keyedById) {
  static readonly expiryInSeconds = 300;

  isExpired(): boolean {
    return ignoreFutureTime(this.lastModified) < secondsAgo(CacheSsrInfo.expiryInSeconds);
  }
}

/**
 * Its `id` identifies the request: the booking, the passengers and the SSR codes. It also contains the number of changes that were
 * sent so far, so that prices from before a change are not used after it.
 */
export class CacheSsrAvailability extends storedClass(ssrAvailability, keyedById) {
  static readonly expiryInSeconds = 60;

  isExpired(): boolean {
    return ignoreFutureTime(this.lastModified) < secondsAgo(CacheSsrAvailability.expiryInSeconds);
  }
}
