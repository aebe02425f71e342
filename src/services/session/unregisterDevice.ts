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

/** Ends the notifications that this phone gets for a member who has signed out. If that fails, it tries once more. */
export async function unregisterDevice(
  dispatch: BaseQueryApi['dispatch'],
  member: Member,
): Promise<void> {
  const { customerNumber } = member;
  if (!customerNumber || !(await permissions.hasNotifications())) return;

  // Tracked, the answer would stay in the store.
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

/** Whether the member has signed in again meanwhile. A phone that could not be cleared still holds the old profile. */
async function hasSignedInAgain(member: Member): Promise<boolean> {
  const [current] = await Cache.objects('CacheNavitaireUser');
  return current !== member && current?.customerNumber === member.customerNumber;
}
