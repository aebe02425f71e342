/** @sandbox */
import { noop } from '@/model/utilities';
import { permissions } from '@/platform/permissions';
import { phone } from '@/platform/phone.web';

import {
  clearFaultsAndRequests,
  fetchRecordedRequests,
  holdResponse,
  injectFault,
  waitUntilRequested,
} from '../../../tests/support/airline';
import { authenticateUser, signOut } from '../account/authentication';
import {
  areNotificationsWanted,
  setNotificationsWanted,
  fetchDevicePreference,
  subscribeToBrevanNotificationsService,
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

test('a phone is subscribed to what it lacks, once the traveller allows messages', async () => {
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
  'a phone gets its messages though the answer of %s was lost, unless somebody turns them off',
  async path => {
    phone.pushToken = `lost ${path}`;
    for (const kind of ['cut', 'cutAfter'] as const) {
      await injectFault({ path, method: 'POST', kind });
      await expect(subscribeToBrevanNotificationsService()).rejects.toThrow();
    }
    await authenticateUser('zoe@brevan.test', 'Brevan123'); // this clears what was stored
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

test('a phone gets the messages of a member again who has signed out and in', async () => {
  phone.pushToken = 'phone that stays';
  for (const visit of ['first', 'second']) {
    await authenticateUser('zoe@brevan.test', 'Brevan123');
    expect([visit, ...(await subscribe(ZOE))]).toContain('POST CustomerNumbers/Devices');
    await signOut();
  }
});

test('a phone does not get the messages of a member who signs out while it subscribes', async () => {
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

const subscribeToTrip = () =>
  updateDeviceBookingPreference(phone.pushToken, 'ONEWAY', '2026-12-01T00:00:00');

test.each([
  ['it could not be registered at the first launch', 'Preferences/Devices', undefined, 1],
  ['nobody tells whether it is registered', undefined, 'Preferences/Devices/*', 1],
  ['the first answer is lost', undefined, 'Bookings/Devices', 2],
])(
  'a phone gets the news of a trip though %s',
  async (what, atLaunch, afterwards, requestCount) => {
    await clearFaultsAndRequests();
    phone.pushToken = what;
    if (atLaunch) await injectFault({ path: atLaunch, kind: 'cut' });
    await subscribeToBrevanNotificationsService().catch(noop);
    if (afterwards) await injectFault({ path: afterwards, kind: 'cut' });
    await subscribeToTrip();
    expect(await fetchRecordedRequests('Bookings/Devices')).toHaveLength(requestCount);
  },
);

test('a phone is registered once, though a trip is added meanwhile', async () => {
  await clearFaultsAndRequests();
  phone.pushToken = 'phone of a quick guest';
  await Promise.all([subscribeToBrevanNotificationsService(), subscribeToTrip()]);
  expect(await fetchRecordedRequests('Preferences/Devices')).toHaveLength(1);
});

test('messages are turned on and off, if the phone is allowed to show any', async () => {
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
