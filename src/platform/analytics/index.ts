import { type Beacons, createBeacons } from '../beacons';
import { settings } from '../settings';

export interface AnalyticsEvent {
  event: string;
  params?: Record<string, string | number | boolean>;
}

/** Counts which features travellers use. Off until `setCollection(true)` is called. */
export interface Analytics {
  setCollection(isOn: boolean): Promise<void>;
  log(event: AnalyticsEvent): Promise<void>;
}

let isCollecting = false;
let beacons: Beacons<AnalyticsEvent> | undefined;

export const analytics: Analytics = {
  async setCollection(isOn) {
    isCollecting = isOn;
  },
  async log(event) {
    if (!isCollecting) return;
    beacons ??= createBeacons(settings.monitoring);
    beacons.add(event);
  },
};
