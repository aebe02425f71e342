import { Cache, CacheWriteMode } from '@/cache';
import { getLocale } from '@/model/dates';
import { Locales } from '@/model/enumerations';
import type { SessionDefaults } from '@/model/records';
import { permissions } from '@/platform/permissions';
import { preferenceCentreEndpoints as endpoints } from '@/services/airline';

import { getSessionUser } from '../account/memberSession';
import { createTravellerGuard, type TravellerGuard } from '../account/travellerGuard';
import { getStoredBookings } from '../bookings/storedBookings';
import { loadIfPossible, shareLoads, storeIfPossible } from '../common/loads';
import { change } from '../common/requests';
import { getFCMToken } from './pushMessages';

// In this file, `device` is the push token, by which the airline identifies a device.

/** Undefined if the device is not registered. */
export const fetchDevicePreference = (device: string) =>
  change(endpoints.getDevicePreference, device);

const patchDeviceNotifications = (device: string, activeFlag: boolean) =>
  change(endpoints.updateDeviceNotifications, { deviceRegisterId: device, activeFlag });

/**
 * Subscribes the device to notifications about a booking. First registers the device if that has failed at the first launch,
 * because the airline refuses subscriptions of unknown devices.
 */
export async function updateDeviceBookingPreference(
  device: string,
  recordLocator: string,
  bookingDate: string,
): Promise<void> {
  await loadIfPossible(registerDevice(device), undefined);
  await subscribeToBooking(device, recordLocator, bookingDate);
}

/** Retries a failed subscription once, because the app does not try it again later. */
async function subscribeToBooking(device: string, recordLocator: string, bookingDate: string) {
  const subscribe = () =>
    change(endpoints.updateDeviceBookingsPreference, {
      deviceRegisterID: device,
      recordLocator,
      bookingDate,
      activeFlag: true,
    });
  await subscribe().catch(subscribe);
}

/**
 * Subscribes this device to the airline's notifications, and to those of the member or the guest's trips. After a failure, it can be
 * called again and continues where it stopped. Notifications that the traveller has turned off stay off, until the device gets a
 * new push token.
 */
export async function subscribeToBrevanNotificationsService(customerNumber?: string) {
  const guard = createTravellerGuard();
  if (!(await permissions.hasNotifications())) return;
  const device = await getFCMToken(true);
  await registerDevice(device);
  if (customerNumber) await subscribeToMemberNotifications(device, customerNumber, guard);
}

const registerDevice = shareLoads(async (device: string) => {
  const isNew = !(await fetchDevicePreference(device));
  if (isNew) {
    await storeRegistrationState({ isRegistrationUnfinished: true });
    const locale = getLocale();
    await change(endpoints.createDevicePreference, {
      deviceRegisterId: device,
      osLanguage: locale.languageCode,
      culture: Locales.languageTag(locale),
    });
  }
  const [defaults] = await Cache.objects('CacheSessionDefaults');
  if (isNew || defaults?.isRegistrationUnfinished) {
    await patchDeviceNotifications(device, true);
    await subscribeToGuestBookings(device);
    await storeRegistrationState({ isRegistrationUnfinished: false });
  }
});

/**
 * Subscribes the device to the trips that a guest added before they allowed notifications. Members are subscribed with their
 * customer number, which a sign-out ends. A subscription to a single trip would outlast the sign-out.
 */
async function subscribeToGuestBookings(device: string) {
  if (await getSessionUser()) return;
  for (const { recordLocator, info } of await getStoredBookings()) {
    if (recordLocator && info?.bookedDate) {
      await loadIfPossible(subscribeToBooking(device, recordLocator, info.bookedDate), undefined);
    }
  }
}

const storeRegistrationState = (state: Pick<SessionDefaults, 'isRegistrationUnfinished'>) =>
  storeIfPossible(
    Cache.write(transaction =>
      transaction.create('CacheSessionDefaults', state, CacheWriteMode.LOOSE),
    ),
  );

/** Whether notifications are turned on for this device, according to the airline. */
export async function areNotificationsWanted(): Promise<boolean> {
  const device = await getFCMToken();
  return device !== '' && ((await fetchDevicePreference(device))?.activeFlag ?? false);
}

/** Turns notifications on or off. Resolves to false if they cannot be turned on, because the phone does not allow them. */
export async function setNotificationsWanted(isWanted: boolean, customerNumber?: string) {
  const isAllowed = isWanted
    ? await permissions.requestNotifications()
    : await permissions.hasNotifications();
  if (!isAllowed) return !isWanted;
  if (isWanted) await subscribeToBrevanNotificationsService(customerNumber);
  else await storeRegistrationState({ isRegistrationUnfinished: false });
  await patchDeviceNotifications(await getFCMToken(true), isWanted);
  return true;
}

/** A sign-out ends this subscription. If the member signs out during the first request, `guard` prevents the second one. */
async function subscribeToMemberNotifications(
  device: string,
  customerNumber: string,
  guard: TravellerGuard,
) {
  const registrations = await guard(
    change(endpoints.getDeviceCustomerNumberPreferences, customerNumber),
  );
  const isSubscribed = registrations.some(
    registration => registration.activeFlag && registration.device?.deviceRegisterID === device,
  );
  if (isSubscribed) return;
  await change(endpoints.updateDeviceCustomerNumberPreference, {
    customerNumber,
    deviceRegisterID: device,
    activeFlag: true,
  });
}
