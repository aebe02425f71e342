import type { BaseQueryApi } from '@reduxjs/toolkit/query';

import { Cache } from '@/cache';
import { permissions } from '@/platform/permissions';
import { push } from '@/platform/push';

import {
  getDeviceCustomerNumberPreferencesQuery,
  updateDeviceCustomerNumberPreferenceQuery,
} from '../airline/preferenceCentreEndpoints';
import { throwRestError } from '../request/failures';

/** Ends the notifications that this phone gets for the member who is about to sign out. */
export async function unregisterDevice(dispatch: BaseQueryApi['dispatch']): Promise<void> {
  const [member] = await Cache.objects('CacheNavitaireUser');
  const customerNumber = member?.customerNumber;
  if (!customerNumber || !(await permissions.hasNotifications())) return;

  const devices = await dispatch(getDeviceCustomerNumberPreferencesQuery(customerNumber))
    .unwrap()
    .catch(throwRestError);
  const deviceRegisterID = await push.getToken();
  const registered = devices.find(({ device }) => device?.deviceRegisterID === deviceRegisterID);
  if (!registered?.activeFlag) return;

  const change = { customerNumber, deviceRegisterID, activeFlag: false };
  await dispatch(updateDeviceCustomerNumberPreferenceQuery(change));
}
