import { analytics } from '@/platform/analytics';
import { monitoring } from '@/platform/monitoring';
import { operatingSystem } from '@/platform/operatingSystem';
import { permissions } from '@/platform/permissions';
import { settings } from '@/platform/settings';

import { convertErrorToLoggerEvent, logger } from './logger';

type Step<Result> = () => Result | Promise<Result>;

/** Elsewhere nobody is asked about tracking. */
const isConsentNeeded = operatingSystem === 'ios';

export const ExperienceMonitor = {
  applyUserPrivacyOptions(isTrackingAllowed: boolean) {
    if (!isConsentNeeded) return;
    monitoring.setPrivacy({ actions: isTrackingAllowed, errors: isTrackingAllowed });
  },

  /** Call it once, before the first screen. The listeners start one after the other if notifications are allowed. */
  initialize(pushListeners: readonly Step<unknown>[]) {
    monitoring.start({ ...settings.monitoring, needsConsent: isConsentNeeded });
    void requestPermissions(pushListeners);
  },
};

/** One question after the other, since a phone shows only one. */
async function requestPermissions(pushListeners: readonly Step<unknown>[]) {
  const isTrackingAllowed = (await attempt(permissions.requestTracking)) ?? false;
  await attempt(() => ExperienceMonitor.applyUserPrivacyOptions(isTrackingAllowed));
  await attempt(() => analytics.setCollection(isTrackingAllowed));

  const areNotificationsAllowed = await attempt(permissions.requestNotifications);
  if (areNotificationsAllowed === false) return;
  for (const listen of pushListeners) await attempt(listen);
}

/** A step that fails is logged and must not keep the others from happening. */
async function attempt<Result>(step: Step<Result>): Promise<Result | undefined> {
  try {
    return await step();
  } catch (error) {
    logger.log(convertErrorToLoggerEvent('ExperienceMonitor', error, 'initialize'));
    return undefined;
  }
}
