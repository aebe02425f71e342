import {
  mapDeviceCustomerNumberPreferenceResponseToMemory,
  mapDevicePreferenceResponseToMemory,
} from '@/cache';
import type { DeviceCustomerNumberPreference, DevicePreference } from '@/model/records';
import {
  checked,
  deviceCustomerNumberPreferenceResponseSchema,
  devicePreferenceResponseSchema,
} from '@/model/responses';

import { path } from '../request/path';
import { preferenceCenterApi } from './definitions';

// The service calls a device's push token `deviceRegisterId` in some requests and `deviceRegisterID` in others.

interface NewDevice {
  deviceRegisterId: string;
  osLanguage: string;
  culture: string;
}

export interface DeviceNotifications {
  deviceRegisterId: string;
  activeFlag: boolean;
}

interface CustomerNumberDevice {
  customerNumber: string;
  deviceRegisterID: string;
  activeFlag: boolean;
}

interface BookingDevice {
  deviceRegisterID: string;
  recordLocator: string;
  bookingDate: string;
  activeFlag: boolean;
}

/** Reads are mutations here, too, so that their responses are neither shared nor cached. Each read must see the latest change. */
const preferences = preferenceCenterApi.injectEndpoints({
  endpoints: build => ({
    /** Undefined if the device is not registered. */
    getDevicePreference: build.mutation<DevicePreference | undefined, string>({
      query: deviceRegisterId => ({ url: path`Preferences/Devices/${deviceRegisterId}` }),
      transformResponse: checked(
        devicePreferenceResponseSchema,
        mapDevicePreferenceResponseToMemory,
      ),
    }),

    createDevicePreference: build.mutation<unknown, NewDevice>({
      query: body => ({ url: 'Preferences/Devices', method: 'POST', body }),
    }),

    /** Turns all notifications of a device on or off. */
    updateDeviceNotifications: build.mutation<unknown, DeviceNotifications>({
      query: device => ({
        url: 'Preferences/DeviceNotifications',
        method: 'POST',
        body: { ...device, deviceNotifications: [], osLanguage: null, culture: null },
      }),
    }),

    /** The devices that are or were registered for a member's notifications. */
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

    updateDeviceBookingsPreference: build.mutation<unknown, BookingDevice>({
      query: body => ({ url: 'Preferences/Bookings/Devices', method: 'POST', body }),
    }),
  }),
});

export const { endpoints: preferenceCentreEndpoints } = preferences;

export const getDeviceCustomerNumberPreferencesQuery =
  preferences.endpoints.getDeviceCustomerNumberPreferences.initiate;
export const updateDeviceCustomerNumberPreferenceQuery =
  preferences.endpoints.updateDeviceCustomerNumberPreference.initiate;
