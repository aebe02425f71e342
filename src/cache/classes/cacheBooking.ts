import { booking } from '@/model/records';

import { storedClass } from '../store/storedClass';
import { writeTime } from './age';

/** Shown whatever its age: an old trip is better than none. */
export class CacheBooking extends storedClass(booking, {
  primaryKey: 'recordLocator',
  storeFields: writeTime,
}) {}
