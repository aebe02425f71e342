import { notification } from '@/model/records';

import { storedClass } from '../store/storedClass';
import { minutesAgo } from './age';

const EXPIRY_HOURS = 48;

export class CacheNotification extends storedClass(notification, { primaryKey: 'id' }) {
  /** True from 48 hours after the departure. Notifications without a departure never expire. */
  isExpired(): boolean {
    return this.departureDate !== undefined && this.departureDate <= minutesAgo(EXPIRY_HOURS * 60);
  }
}
