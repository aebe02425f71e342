import { Cache } from '@/cache';
import { permissions } from '@/platform/permissions';
import { phone } from '@/platform/phone.web';

import {
  listenToForegroundEvent,
  listenToForegroundNotifications,
  onNotificationOpenedAppFromQuit,
} from './pushMessages';

const data = {
  Title: 'Check-in is open',
  Body: 'Your flight leaves tomorrow',
  Action: 'CheckIn',
  RecordLocator: 'RETURN',
};

const readStored = async () =>
  (await Cache.objects('CacheNotification')).map(
    ({ id, isRead, isPendingAction }) =>
      `${id}${isRead ? ' read' : ''}${isPendingAction ? ' pending' : ''}`,
  );
/** Writes happen one after the other, so all earlier ones are done. */
const untilStored = () => Cache.write(() => {});

beforeAll(permissions.requestNotifications);

test('a message is stored and shown once, and a press marks it until the app has acted', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  listenToForegroundNotifications();
  listenToForegroundEvent();

  phone.deliverPush({ messageId: 'm1', data });
  phone.deliverPush({ messageId: 'm1', data });
  phone.deliverPush({ messageId: 'm2' });
  await untilStored();
  expect(await readStored()).toEqual(['m1']);
  expect(phone.notifications).toMatchObject([{ id: 'm1', title: data.Title, body: data.Body }]);

  phone.appState = 'background';
  phone.notifications[0]?.press();
  await untilStored();
  phone.deliverPush({ messageId: 'm1', data });
  await untilStored();
  expect(await readStored()).toEqual(['m1 read pending']);
});

test('the press that started the app is kept although the message never was', async () => {
  phone.launchNotification = {
    id: 'shown by the phone',
    messageId: 'm3',
    title: '',
    body: '',
    data,
  };
  await onNotificationOpenedAppFromQuit();

  expect(await readStored()).toContain('m3 read pending');
});
