/*
 * Sends the app's name, platform and version to the airline's business rules service and reduces
 * the list that comes back to a single yes or no.
 */
import { getAppVersionName } from '@/platform/appVersion';
import { operatingSystem } from '@/platform/operatingSystem';
import { businessRulesEndpoints } from '@/services/airline';

import { read } from '../common/requests';

const APP_NAME = 'Brevan Airlines';

/** Whether the airline no longer accepts this version of the app. */
export async function getAppNeedsUpdate(): Promise<boolean> {
  const updates = await read(businessRulesEndpoints.getAppUpdate, {
    appName: APP_NAME,
    appType: operatingSystem === 'ios' ? 'iOS' : 'Android',
    currentVersion: getAppVersionName(),
  });
  // One entry with forceUpdate is enough, and an empty list means no update is needed.
  return updates.some(({ forceUpdate }) => forceUpdate);
}
