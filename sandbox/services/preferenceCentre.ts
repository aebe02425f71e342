/*
 * Records which phones get notifications, and for which members and bookings. The endpoints share
 * `world.devices`, which maps the ID of a phone to its settings and links. A phone must be
 * registered before a member or booking can be linked to it, but switching its notifications
 * registers it if needed.
 */
import { z } from 'zod';

import { requireFound } from '../airline/find';
import type { Device, World } from '../airline/world';
import {
  EMPTY_RESPONSE,
  type Endpoint,
  endpoint,
  getQueryParameter,
  json,
  parseBody,
} from '../http/call';
import { withClient } from './access';

const newDevice = z.strictObject({
  deviceRegisterId: z.string().min(1),
  osLanguage: z.enum(['en', 'fr']),
  culture: z.enum(['en-CA', 'en-US', 'fr-CA']),
});

/**
 * The fixed empty list and nulls mean that this request can switch notifications, but cannot set a
 * language or culture.
 */
const notifications = z.strictObject({
  deviceRegisterId: z.string().min(1),
  activeFlag: z.boolean(),
  deviceNotifications: z.tuple([]),
  osLanguage: z.null(),
  culture: z.null(),
});

const memberRegistration = z.strictObject({
  customerNumber: z.string().min(1),
  deviceRegisterID: z.string(),
  activeFlag: z.boolean(),
});

const bookingRegistration = z.strictObject({
  deviceRegisterID: z.string(),
  recordLocator: z.string(),
  bookingDate: z.string(),
  activeFlag: z.boolean(),
});

export const preferenceCentre: Endpoint[] = withClient('identity', [
  // An empty response means that the phone is not registered yet.
  endpoint('GET', 'Preferences/Devices/:deviceRegisterId', ({ world, param }) => {
    const id = param('deviceRegisterId');
    const device = world.devices.get(id);
    return device ? json(buildDeviceResponse(id, device)) : EMPTY_RESPONSE;
  }),

  endpoint('POST', 'Preferences/Devices', call => {
    const { deviceRegisterId, osLanguage, culture } = parseBody(call, newDevice);
    registerDevice(call.world, deviceRegisterId, { language: osLanguage, culture });
    return EMPTY_RESPONSE;
  }),

  // Travellers can turn notifications on or off before their phone is registered. So this endpoint registers it if needed.
  endpoint('POST', 'Preferences/DeviceNotifications', call => {
    const { deviceRegisterId, activeFlag } = parseBody(call, notifications);
    // A known device must be reused here, because registering it again would replace its settings
    // and links.
    const known = call.world.devices.get(deviceRegisterId);
    const device = known ?? registerDevice(call.world, deviceRegisterId, {});
    // Works for a new device too, because `registerDevice` returns the same object that it stored.
    device.isActive = activeFlag;
    return EMPTY_RESPONSE;
  }),

  endpoint('GET', 'Preferences/CustomerNumbers/Devices', call => {
    const customerNumber = getQueryParameter(call, 'customerNumber');
    // The links are stored on the devices, so finding those of one member means going through all
    // of them.
    return json(
      [...call.world.devices].flatMap(([id, device]) => {
        // Undefined means that the member was never linked to this device. False means linked but
        // switched off, and such a device is still listed.
        const activeFlag = device.members.get(customerNumber);
        return activeFlag === undefined
          ? []
          : { activeFlag, device: buildDeviceResponse(id, device) };
      }),
    );
  }),

  endpoint('POST', 'Preferences/CustomerNumbers/Devices', call => {
    const { customerNumber, deviceRegisterID, activeFlag } = parseBody(call, memberRegistration);
    // Switching off stores false and keeps the link, unlike for bookings below, where the link is
    // removed.
    getDevice(call.world, deviceRegisterID).members.set(customerNumber, activeFlag);
    return EMPTY_RESPONSE;
  }),

  endpoint('POST', 'Preferences/Bookings/Devices', call => {
    const { recordLocator, deviceRegisterID, activeFlag } = parseBody(call, bookingRegistration);
    // The booking must exist even when its link is being removed.
    requireFound(call.world.bookings.get(recordLocator), 'Booking');
    const { recordLocators } = getDevice(call.world, deviceRegisterID);
    // The locators are a set, so adding one twice or removing one that is absent changes nothing.
    if (activeFlag) recordLocators.add(recordLocator);
    else recordLocators.delete(recordLocator);
    return EMPTY_RESPONSE;
  }),
]);

/**
 * Stores a fresh record under the ID and replaces any earlier one, including its links. The
 * details are spread last so that they override the defaults; with none, the device is inactive
 * and has no language or culture.
 */
function registerDevice({ devices }: World, id: string, details: Partial<Device>): Device {
  const device: Device = {
    isActive: false,
    language: null,
    culture: null,
    members: new Map(),
    recordLocators: new Set(),
    ...details,
  };
  devices.set(id, device);
  return device;
}

function getDevice({ devices }: World, id: string): Device {
  return requireFound(devices.get(id), 'Device');
}

/**
 * The set of locators is copied to an array, because JSON would turn a set into an empty object.
 * The linked members are not part of the response.
 */
function buildDeviceResponse(id: string, { isActive, language, culture, recordLocators }: Device) {
  return {
    deviceRegisterID: id,
    activeFlag: isActive,
    osLanguage: language,
    culture,
    recordLocators: [...recordLocators],
  };
}
