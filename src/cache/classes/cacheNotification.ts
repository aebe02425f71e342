import { notification } from '@/model/records';

import { storedClass } from '../store/storedClass';
import { minutesAgo } from './age';

const EXPIRY_HOURS = 48;

export class CacheNotification extends storedClass(notification, { primaryKey: 'id' }) {
  /** Some time after the departure that it speaks of. Other notifications stay until the traveller clears them. */
  isExpired(): boolean {
    return this.departureDate !== undefined && this.departureDate <= minutesAgo(EXPIRY_HOURS * 60);
  }
}
