import { Cache, CacheWriteMode } from '@/cache';
import { getLocale } from '@/model/dates';
import { Locales } from '@/model/enumerations';
import type { SessionDefaults } from '@/model/records';
import { permissions } from '@/platform/permissions';
import { preferenceCentreEndpoints as endpoints } from '@/services/airline';

import { createTravellerGuard, type TravellerGuard } from '../account/travellerGuard';
import { loadIfPossible, shareLoads, storeIfPossible } from '../common/loads';
import { change } from '../common/requests';
import { getFCMToken } from './pushMessages';

// The airline knows a device by its push token.

/** Nothing when the airline does not know the device. */
export const fetchDevicePreference = (device: string) =>
  change(endpoints.getDevicePreference, device);

const patchDeviceNotifications = (device: string, activeFlag: boolean) =>
  change(endpoints.updateDeviceNotifications, { deviceRegisterId: device, activeFlag });

/**
 * Subscribes to the news of a booking, at the second attempt if need be: nothing asks for them later. The first launch may
 * have failed to register the device, and the airline refuses the bookings of one that it does not know.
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

/**
 * Sees to it that this device gets the airline's messages, and the member's if there is one. After a failure it can be
 * called again: it goes on where it stopped, and never turns on what the traveller has turned off.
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
    await storeRegistrationState({ isRegistrationUnfinished: false });
  }
});

const storeRegistrationState = (state: Pick<SessionDefaults, 'isRegistrationUnfinished'>) =>
  storeIfPossible(
    Cache.write(transaction =>
      transaction.create('CacheSessionDefaults', state, CacheWriteMode.LOOSE),
    ),
  );

/** Whether the traveller wants the airline's messages on this device, as the airline knows it. */
export async function areNotificationsWanted(): Promise<boolean> {
  const device = await getFCMToken();
  return device !== '' && ((await fetchDevicePreference(device))?.activeFlag ?? false);
}

/** Turns the messages on or off. Answers false when the phone is not allowed to show any, whatever the traveller wants. */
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

/** A sign-out takes the phone off these messages. If it comes first, they must not be asked for any more. */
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
