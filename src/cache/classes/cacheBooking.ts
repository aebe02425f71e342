import { booking } from '@/model/records';

import { storedClass } from '../store/storedClass';
import { writeTime } from './age';

/** Never expires, because an old trip is better than none. */
export class CacheBooking extends storedClass(booking, {
  primaryKey: 'recordLocator',
  storeFields: writeTime,
}) {}
