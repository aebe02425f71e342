import type { BaseQueryApi } from '@reduxjs/toolkit/query';

import { Cache, type StoredObject } from '@/cache';
import { permissions } from '@/platform/permissions';
import { push } from '@/platform/push';
import { waitForNetworkMatching } from '@/platform/waitForNetworkMatching';

import {
  getDeviceCustomerNumberPreferencesQuery,
  updateDeviceCustomerNumberPreferenceQuery,
} from '../airline/preferenceCentreEndpoints';
import { throwRestError } from '../request/failures';

type Member = StoredObject<'CacheNavitaireUser'>;

/**
 * Ends the notifications to this phone for a member who has signed out. If this fails, it is tried once more when there is a
 * network.
 */
export async function unregisterDevice(
  dispatch: BaseQueryApi['dispatch'],
  member: Member,
): Promise<void> {
  const { customerNumber } = member;
  if (!customerNumber || !(await permissions.hasNotifications())) return;

  // A tracked request would leave its response in the store.
  const untracked = { track: false };
  const unregister = async () => {
    const devices = await dispatch(
      getDeviceCustomerNumberPreferencesQuery(customerNumber, untracked),
    ).unwrap();
    const deviceRegisterID = await push.getToken();
    const registered = devices.find(({ device }) => device?.deviceRegisterID === deviceRegisterID);
    if (!registered?.activeFlag || (await hasSignedInAgain(member))) return;

    const change = { customerNumber, deviceRegisterID, activeFlag: false };
    await dispatch(updateDeviceCustomerNumberPreferenceQuery(change, untracked)).unwrap();
  };
  const unregisterLater = () =>
    waitForNetworkMatching(isOnline => isOnline !== false).then(unregister);
  await unregister().catch(unregisterLater).catch(throwRestError);
}

/**
 * Whether the member has signed in again meanwhile. The old profile does not count. It may still be stored if the phone could not
 * be cleared.
 */
async function hasSignedInAgain(member: Member): Promise<boolean> {
  const [current] = await Cache.objects('CacheNavitaireUser');
  return current !== member && current?.customerNumber === member.customerNumber;
}
