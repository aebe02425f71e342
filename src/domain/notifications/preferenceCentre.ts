import { Cache, CacheWriteMode } from '@/cache';
import { getLocale } from '@/model/dates';
import { Locales } from '@/model/enumerations';
import type { SessionDefaults } from '@/model/records';
import { permissions } from '@/platform/permissions';
import { preferenceCentreEndpoints as endpoints } from '@/services/airline';

import { getSessionUser } from '../account/memberSession';
import { createTravellerGuard, type TravellerGuard } from '../account/travellerGuard';
import { findStoredBooking, getStoredBookings } from '../bookings/storedBookings';
import { loadIfPossible, loadInBackground, shareLoads, storeIfPossible } from '../common/loads';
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
 * because the airline refuses subscriptions of unknown devices. Retries the subscription once.
 */
export async function updateDeviceBookingPreference(
  device: string,
  recordLocator: string,
  bookingDate: string,
): Promise<void> {
  await loadIfPossible(registerDevice(device), undefined);
  const subscribe = () =>
    change(endpoints.updateDeviceBookingsPreference, {
      deviceRegisterID: device,
      recordLocator,
      bookingDate,
      activeFlag: true,
    });
  await subscribe().catch(subscribe);
}

const markAsNotSubscribed = (recordLocators: string[]) =>
  storeIfPossible(
    Cache.write(transaction =>
      recordLocators.forEach(recordLocator =>
        transaction.create('CacheMissingSubscription', { recordLocator }, CacheWriteMode.LOOSE),
      ),
    ),
  );

/**
 * Subscribes this device to the notifications about a trip that the traveller has added. If this fails, or if the phone does not
 * allow notifications, `subscribeToMissedTrips` tries it again later.
 */
export async function subscribeToTrip(recordLocator: string, bookingDate: string): Promise<void> {
  await markAsNotSubscribed([recordLocator]);
  const device = await getFCMToken();
  if (!device) return;
  await updateDeviceBookingPreference(device, recordLocator, bookingDate);
  await storeIfPossible(
    Cache.write(transaction =>
      transaction.delete(transaction.find('CacheMissingSubscription', recordLocator)),
    ),
  );
}

/** Subscribes this device to the marked trips, one after the other. */
async function subscribeToMissedTrips(): Promise<void> {
  for (const { recordLocator } of await Cache.objects('CacheMissingSubscription')) {
    // Look up each trip just before its turn, because the traveller may have signed out or removed it meanwhile.
    const { info } = (await findStoredBooking(recordLocator)) ?? {};
    if (info?.bookedDate) {
      await loadIfPossible(subscribeToTrip(recordLocator, info.bookedDate), undefined);
    }
  }
}

/**
 * Subscribes this device to the airline's notifications, and to those of the member if there is one. After a failure, it can be
 * called again and continues where it stopped. Notifications that the traveller has turned off stay off, until the device gets a
 * new push token.
 */
export async function subscribeToBrevanNotificationsService(customerNumber?: string) {
  const guard = createTravellerGuard();
  if (!(await permissions.hasNotifications())) return;
  const device = await getFCMToken(true);
  await registerDevice(device);
  loadInBackground(subscribeToMissedTrips());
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
    // For members, the device is subscribed to their customer number instead, until they sign out. A subscription to a trip would
    // outlast the sign-out.
    const isGuest = !(await getSessionUser());
    const bookings = isGuest ? await getStoredBookings() : [];
    await markAsNotSubscribed(bookings.flatMap(({ recordLocator }) => recordLocator ?? []));
    await storeRegistrationState({ isRegistrationUnfinished: false });
  }
});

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
