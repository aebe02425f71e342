/** @sandbox */
import { noop } from '@/model/utilities';
import { permissions } from '@/platform/permissions';
import { phone } from '@/platform/phone.web';

import {
  clearFaultsAndRequests,
  fetchRecordedRequests,
  holdResponse,
  injectFault,
  waitUntilIdle,
  waitUntilRequested,
} from '../../../tests/support/airline';
import { authenticateUser, signOut } from '../account/authentication';
import { fetchBookingRetrieve } from '../bookings/retrieveBooking';
import { deleteCachedBooking } from '../bookings/storedBookings';
import {
  areNotificationsWanted,
  fetchDevicePreference,
  setNotificationsWanted,
  subscribeToBrevanNotificationsService,
  subscribeToTrip,
  updateDeviceBookingPreference,
} from './preferenceCentre';

const ZOE = '5555555555';

async function subscribe(customerNumber?: string) {
  await clearFaultsAndRequests();
  await subscribeToBrevanNotificationsService(customerNumber);
  const requests = await fetchRecordedRequests();
  return requests
    .filter(({ path }) => path.includes('/Preferences/'))
    .map(({ method, path }) => `${method} ${path.split('/Preferences/')[1]}`);
}

test('a phone gets its missing subscriptions as soon as the traveller allows notifications', async () => {
  phone.locale = 'fr_CA';
  phone.pushToken = 'new phone';
  expect(await subscribe(ZOE)).toEqual([]);

  await permissions.requestNotifications();
  expect(await subscribe()).toEqual([
    'GET Devices/new%20phone',
    'POST Devices',
    'POST DeviceNotifications',
  ]);
  expect(await fetchDevicePreference('new phone')).toMatchObject({ activeFlag: true });

  const membersDevices = 'CustomerNumbers/Devices';
  expect(await subscribe()).toEqual(['GET Devices/new%20phone']);
  expect(await subscribe(ZOE)).toEqual([
    'GET Devices/new%20phone',
    `GET ${membersDevices}`,
    `POST ${membersDevices}`,
  ]);
  expect(await subscribe(ZOE)).toEqual(['GET Devices/new%20phone', `GET ${membersDevices}`]);
});

test.each(['Preferences/Devices', 'Preferences/DeviceNotifications'])(
  'a phone gets its notifications even if the response from %s was lost, unless the traveller turns them off',
  async path => {
    phone.pushToken = `lost ${path}`;
    for (const kind of ['cut', 'cutAfter'] as const) {
      await injectFault({ path, method: 'POST', kind });
      await expect(subscribeToBrevanNotificationsService()).rejects.toThrow();
    }
    await authenticateUser('zoe@brevan.test', 'Brevan123'); // this deletes what was stored
    await subscribeToBrevanNotificationsService(ZOE);
    expect(await areNotificationsWanted()).toBe(true);

    phone.pushToken = `off ${path}`;
    await injectFault({ path, method: 'POST', kind: 'cutAfter' });
    await expect(subscribeToBrevanNotificationsService()).rejects.toThrow();
    await setNotificationsWanted(false);
    await subscribeToBrevanNotificationsService();
    expect(await areNotificationsWanted()).toBe(false);
  },
);

test("a phone gets a member's notifications again after they have signed out and in", async () => {
  phone.pushToken = 'phone that stays';
  for (const visit of ['first', 'second']) {
    await authenticateUser('zoe@brevan.test', 'Brevan123');
    expect([visit, ...(await subscribe(ZOE))]).toContain('POST CustomerNumbers/Devices');
    await signOut();
  }
});

test("a phone does not get a member's notifications if they sign out while it subscribes", async () => {
  phone.pushToken = 'shared phone';
  await authenticateUser('zoe@brevan.test', 'Brevan123');
  await clearFaultsAndRequests();
  const release = await holdResponse('CustomerNumbers/Devices');
  const subscribing = subscribeToBrevanNotificationsService(ZOE).catch(() => {});
  await waitUntilRequested('CustomerNumbers/Devices');
  await signOut();
  await release();
  await subscribing;
  const requests = await fetchRecordedRequests('CustomerNumbers/Devices');
  expect(requests.map(({ method }) => method)).not.toContain('POST');
});

const subscribeToOneWay = () =>
  updateDeviceBookingPreference(phone.pushToken, 'ONEWAY', '2026-12-01T00:00:00');

test.each([
  ['it could not be registered at the first launch', 'Preferences/Devices', undefined, 1],
  ['the check for its registration fails', undefined, 'Preferences/Devices/*', 1],
  ['the first attempt fails', undefined, 'Bookings/Devices', 2],
])(
  'a phone gets the notifications about a trip even if %s',
  async (what, atLaunch, afterwards, requestCount) => {
    await clearFaultsAndRequests();
    phone.pushToken = what;
    if (atLaunch) await injectFault({ path: atLaunch, kind: 'cut' });
    await subscribeToBrevanNotificationsService().catch(noop);
    if (afterwards) await injectFault({ path: afterwards, kind: 'cut' });
    await subscribeToOneWay();
    expect(await fetchRecordedRequests('Bookings/Devices')).toHaveLength(requestCount);
  },
);

test.each([
  ['the phone did not allow them', false],
  ['the network failed', true],
])('a trip gets its notifications later if %s when it was added', async (why, isAllowed) => {
  phone.pushToken = why;
  const booking = (await fetchBookingRetrieve('RETURN', 'Reed')).userTrips[0]?.booking;
  phone.answers.notifications = isAllowed;
  await injectFault({ path: 'Bookings/Devices', kind: 'cut', times: 2 });
  await subscribeToTrip('RETURN', booking?.info?.bookedDate ?? '').catch(noop);

  phone.answers.notifications = true;
  await clearFaultsAndRequests();
  await subscribeToBrevanNotificationsService();
  await waitUntilRequested('Bookings/Devices');
  await waitUntilIdle();
  expect(await subscribe()).not.toContain('POST Bookings/Devices');
});

test('a trip that is removed while an earlier one is subscribed gets no notifications', async () => {
  for (const locator of ['RETURN', 'ONEWAY']) await fetchBookingRetrieve(locator, 'Reed');
  phone.pushToken = 'phone of a tidy guest';
  await clearFaultsAndRequests();
  const release = await holdResponse('Bookings/Devices');
  await subscribeToBrevanNotificationsService();
  await waitUntilRequested('Bookings/Devices');
  for (const locator of ['RETURN', 'ONEWAY']) await deleteCachedBooking(locator);
  await release();
  await waitUntilIdle();
  expect(await fetchRecordedRequests('Bookings/Devices')).toHaveLength(1);
});

test.each([
  ['a guest gets notifications about all trips on the phone', false, ['ONEWAY', 'RETURN']],
  ['no trip of a member is subscribed, because a sign-out would not end that', true, []],
])(
  'on a new phone, even if its registration failed once, %s',
  async (who, isMember, subscribed) => {
    if (isMember) await authenticateUser('zoe@brevan.test', 'Brevan123');
    for (const locator of ['RETURN', 'ONEWAY']) await fetchBookingRetrieve(locator, 'Reed');
    phone.pushToken = who;
    await clearFaultsAndRequests();
    await injectFault({ path: 'Preferences/DeviceNotifications', kind: 'cutAfter' });
    await subscribeToBrevanNotificationsService().catch(noop);
    await subscribeToBrevanNotificationsService();
    await waitUntilIdle();
    const requests = await fetchRecordedRequests('Bookings/Devices');
    const bookings = requests.map(({ body }) => (body as { recordLocator: string }).recordLocator);
    expect(bookings.sort()).toEqual(subscribed);
    if (isMember) await signOut();
  },
);

test('a phone is registered only once, even if a trip is added meanwhile', async () => {
  await clearFaultsAndRequests();
  phone.pushToken = 'phone of a quick guest';
  await Promise.all([subscribeToBrevanNotificationsService(), subscribeToOneWay()]);
  expect(await fetchRecordedRequests('Preferences/Devices')).toHaveLength(1);
});

test('notifications can be turned on and off if the phone allows them', async () => {
  await clearFaultsAndRequests();
  phone.pushToken = 'another phone';
  phone.answers.notifications = false;
  expect(await setNotificationsWanted(true)).toBe(false);
  expect(await areNotificationsWanted()).toBe(false);
  expect(await fetchRecordedRequests()).toEqual([]);

  phone.answers.notifications = true;
  for (const isWanted of [true, false, true]) {
    expect(await setNotificationsWanted(isWanted)).toBe(true);
    expect(await areNotificationsWanted()).toBe(isWanted);
  }
});
