/** @sandbox */
import { permissions } from '@/platform/permissions';
import { phone } from '@/platform/phone.web';

import { calmDown, getRequests } from '../../../tests/support/airline';
import { fetchDevicePreference, subscribeToBrevanNotificationsService } from './preferenceCentre';

const ZOE = '5555555555';

async function subscribe(customerNumber?: string) {
  // Comes before the subscription, because the exact lists expected below have no room for
  // requests of earlier calls.
  await calmDown();
  await subscribeToBrevanNotificationsService(customerNumber);
  const requests = await getRequests();
  return requests
    .filter(({ path }) => path.includes('/Preferences/'))
    .map(({ method, path }) => `${method} ${path.split('/Preferences/')[1]}`);
}

test('a phone is subscribed to what it lacks, once the traveller allows messages', async () => {
  phone.locale = 'fr_CA';
  phone.pushToken = 'new phone';
  // Until messages are allowed nothing is sent, not even for a known member.
  expect(await subscribe(ZOE)).toEqual([]);

  await permissions.requestNotifications();
  // The look-up finds no such device, so the device and then its notifications are created. The
  // space in the token is encoded as %20.
  expect(await subscribe()).toEqual([
    'GET Devices/new%20phone',
    'POST Devices',
    'POST DeviceNotifications',
  ]);
  expect(await fetchDevicePreference('new phone')).toMatchObject({ activeFlag: true });

  const membersDevices = 'CustomerNumbers/Devices';
  // The device is known by now, so one look-up is enough.
  expect(await subscribe()).toEqual(['GET Devices/new%20phone']);
  // With a customer number the member's devices are read too, and this phone is added as it is
  // missing there.
  expect(await subscribe(ZOE)).toEqual([
    'GET Devices/new%20phone',
    `GET ${membersDevices}`,
    `POST ${membersDevices}`,
  ]);
  // The same call again finds both in place and posts nothing.
  expect(await subscribe(ZOE)).toEqual(['GET Devices/new%20phone', `GET ${membersDevices}`]);
});
