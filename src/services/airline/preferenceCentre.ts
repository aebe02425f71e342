import { mapDeviceCustomerNumberPreferenceResponseToMemory } from '@/cache';
import {
  checked,
  type DeviceCustomerNumberPreference,
  deviceCustomerNumberPreferenceResponseSchema,
} from '@/model';

import { preferenceCenterApi } from './definitions';

export interface CustomerNumberDevice {
  customerNumber: string;
  deviceRegisterID: string;
  activeFlag: boolean;
}

/** Here reads are mutations too, so that none is shared or held: each must see what the last change did. */
const { endpoints } = preferenceCenterApi.injectEndpoints({
  endpoints: build => ({
    /** The phones that get a member's notifications. */
    getDeviceCustomerNumberPreferences: build.mutation<DeviceCustomerNumberPreference[], string>({
      query: customerNumber => ({
        url: 'Preferences/CustomerNumbers/Devices',
        params: { customerNumber },
      }),
      transformResponse: checked(
        deviceCustomerNumberPreferenceResponseSchema,
        mapDeviceCustomerNumberPreferenceResponseToMemory,
      ),
    }),

    updateDeviceCustomerNumberPreference: build.mutation<unknown, CustomerNumberDevice>({
      query: body => ({ url: 'Preferences/CustomerNumbers/Devices', method: 'POST', body }),
    }),
  }),
});

export const getDeviceCustomerNumberPreferencesQuery =
  endpoints.getDeviceCustomerNumberPreferences.initiate;
export const updateDeviceCustomerNumberPreferenceQuery =
  endpoints.updateDeviceCustomerNumberPreference.initiate;
