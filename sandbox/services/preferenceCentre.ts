import { z } from 'zod';

import { found } from '../airline/find';
import type { Device, World } from '../airline/world';
import { DONE, type Endpoint, endpoint, json, readBody, readQuery } from '../http/call';
import { withClient } from './access';

const newDevice = z.strictObject({
  deviceRegisterId: z.string().min(1),
  osLanguage: z.enum(['en', 'fr']),
  culture: z.enum(['en-CA', 'en-US', 'fr-CA']),
});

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
  // The app takes an empty answer for a phone that is still to be registered.
  endpoint('GET', 'Preferences/Devices/:deviceRegisterId', ({ world, param }) => {
    const id = param('deviceRegisterId');
    const device = world.devices.get(id);
    return device ? json(describeDevice(id, device)) : DONE;
  }),

  endpoint('POST', 'Preferences/Devices', call => {
    const { deviceRegisterId, osLanguage, culture } = readBody(call, newDevice);
    registerDevice(call.world, deviceRegisterId, { language: osLanguage, culture });
    return DONE;
  }),

  // The settings screen offers the switch to unregistered phones too.
  endpoint('POST', 'Preferences/DeviceNotifications', call => {
    const { deviceRegisterId, activeFlag } = readBody(call, notifications);
    const known = call.world.devices.get(deviceRegisterId);
    const device = known ?? registerDevice(call.world, deviceRegisterId, {});
    device.isActive = activeFlag;
    return DONE;
  }),

  endpoint('GET', 'Preferences/CustomerNumbers/Devices', call => {
    const customerNumber = readQuery(call, 'customerNumber');
    return json(
      [...call.world.devices].flatMap(([id, device]) => {
        const activeFlag = device.members.get(customerNumber);
        return activeFlag === undefined ? [] : { activeFlag, device: describeDevice(id, device) };
      }),
    );
  }),

  endpoint('POST', 'Preferences/CustomerNumbers/Devices', call => {
    const { customerNumber, deviceRegisterID, activeFlag } = readBody(call, memberRegistration);
    findDevice(call.world, deviceRegisterID).members.set(customerNumber, activeFlag);
    return DONE;
  }),

  endpoint('POST', 'Preferences/Bookings/Devices', call => {
    const { recordLocator, deviceRegisterID, activeFlag } = readBody(call, bookingRegistration);
    found(call.world.bookings.get(recordLocator), 'Booking');
    const { recordLocators } = findDevice(call.world, deviceRegisterID);
    if (activeFlag) recordLocators.add(recordLocator);
    else recordLocators.delete(recordLocator);
    return DONE;
  }),
]);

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

function findDevice({ devices }: World, id: string): Device {
  return found(devices.get(id), 'Device');
}

function describeDevice(id: string, { isActive, language, culture, recordLocators }: Device) {
  return {
    deviceRegisterID: id,
    activeFlag: isActive,
    osLanguage: language,
    culture,
    recordLocators: [...recordLocators],
  };
}
