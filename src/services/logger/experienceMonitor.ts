import { analytics } from '@/platform/analytics';
import { monitoring } from '@/platform/monitoring';
import { operatingSystem } from '@/platform/operatingSystem';
import { permissions } from '@/platform/permissions';
import { settings } from '@/platform/settings';

import { convertErrorToLoggerEvent, logger } from './logger';

type Step<Result> = () => Result | Promise<Result>;

/** Only iOS asks the traveller about tracking. */
const isConsentNeeded = operatingSystem === 'ios';

export const ExperienceMonitor = {
  applyUserPrivacyOptions(isTrackingAllowed: boolean) {
    if (!isConsentNeeded) return;
    monitoring.setPrivacy({ actions: isTrackingAllowed, errors: isTrackingAllowed });
  },

  /**
   * Call this once, before the first screen. The listeners start one after the other, unless the traveller refuses notifications.
   */
  initialize(pushListeners: readonly Step<unknown>[]) {
    monitoring.start({ ...settings.monitoring, needsConsent: isConsentNeeded });
    void requestPermissions(pushListeners);
  },
};

/** Requests one permission after the other, because a phone shows only one request at a time. */
async function requestPermissions(pushListeners: readonly Step<unknown>[]) {
  const isTrackingAllowed = (await attempt(permissions.requestTracking)) ?? false;
  await attempt(() => ExperienceMonitor.applyUserPrivacyOptions(isTrackingAllowed));
  await attempt(() => analytics.setCollection(isTrackingAllowed));

  const areNotificationsAllowed = await attempt(permissions.requestNotifications);
  if (areNotificationsAllowed === false) return;
  for (const listen of pushListeners) await attempt(listen);
}

/** Logs a failure instead of throwing it, so that the next steps still run. */
async function attempt<Result>(step: Step<Result>): Promise<Result | undefined> {
  try {
    return await step();
  } catch (error) {
    logger.log(convertErrorToLoggerEvent('ExperienceMonitor', error, 'initialize'));
    return undefined;
  }
}
