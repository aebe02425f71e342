import { type Beacons, createBeacons } from '../beacons';
import { settings } from '../settings';

export interface AnalyticsEvent {
  event: string;
  params?: Record<string, string | number | boolean>;
}

/** Counts what travellers use. Off until it is switched on. */
export interface Analytics {
  setCollection(isOn: boolean): Promise<void>;
  log(event: AnalyticsEvent): Promise<void>;
}

let beacons: Beacons<AnalyticsEvent & { kind: 'analytics' }> | undefined;

export const analytics: Analytics = {
  async setCollection(isOn) {
    beacons = isOn ? (beacons ?? createBeacons(settings.monitoring)) : undefined;
  },
  async log(event) {
    beacons?.add({ kind: 'analytics', ...event });
  },
};
