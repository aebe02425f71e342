import { Cache } from '@/cache';
import { notifications } from '@/platform/notifications';
import { permissions } from '@/platform/permissions';
import { phone } from '@/platform/phone.web';
import { push, type PushMessage } from '@/platform/push';

import {
  getFCMToken,
  listenToForegroundEvent,
  listenToForegroundNotifications,
  onNotificationOpenedAppFromQuit,
} from './pushMessages';
import { clearAllNotifications } from './storedNotifications';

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
/** Writes run one after the other. When this one is done, all earlier ones are, too. */
const waitUntilStored = () => Cache.write(() => {});

beforeAll(permissions.requestNotifications);

test('a notification is stored and shown only once, and a press marks it as read and pending', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  listenToForegroundNotifications();
  listenToForegroundEvent();

  phone.deliverPush({ messageId: 'm1', data });
  phone.deliverPush({ messageId: 'm1', data });
  phone.deliverPush({ messageId: 'm2' });
  await waitUntilStored();
  expect(await readStored()).toEqual(['m1']);
  expect(phone.notifications).toMatchObject([{ id: 'm1', title: data.Title, body: data.Body }]);

  phone.appState = 'background';
  phone.notifications[0]?.press();
  await waitUntilStored();
  phone.deliverPush({ messageId: 'm1', data });
  await waitUntilStored();
  expect(await readStored()).toEqual(['m1 read pending']);
});

test.each<[string, PushMessage, shown: string[]]>([
  [
    'in its data',
    { title: 'Brevan', body: '', data: { Title: 'Gate B7', Body: 'Now boarding' } },
    ['Gate B7: Now boarding'],
  ],
  [
    'in the fields of the push service',
    { title: 'Storm', body: 'Flights may be late', data: {} },
    ['Storm: Flights may be late'],
  ],
  ['only in the body', { data: { Body: 'Now boarding' } }, [': Now boarding']],
  ['nowhere', { title: '', body: '', data: { Action: 'CheckIn', Title: ' ' } }, []],
])(
  'the banner and the inbox show the same text for a message that has it %s',
  async (where, message, shown) => {
    phone.notifications.length = 0;
    phone.appState = 'active';
    await clearAllNotifications();
    phone.deliverPush({ messageId: where, ...message });
    await waitUntilStored();
    const stored = await Cache.objects('CacheNotification');
    expect(stored.map(({ title, message }) => `${title}: ${message}`)).toEqual(shown);
    expect(phone.notifications.map(({ title, body }) => `${title}: ${body}`)).toEqual(shown);
  },
);

test('a press that launched the app is stored even if the message was not', async () => {
  const { Action, RecordLocator } = data;
  phone.launchNotification = {
    id: 'shown by the phone',
    messageId: 'm3',
    title: '',
    body: '',
    data: { Action, RecordLocator },
  };
  await onNotificationOpenedAppFromQuit();

  expect(await readStored()).toContain('m3 read pending');
});

test('the channel for the first messages exists before the token is requested, and the token does not depend on it', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const steps: string[] = [];
  const createChannel = jest.spyOn(notifications, 'createChannel');
  createChannel.mockImplementation(async ({ id }) => void steps.push(`channel ${id}`));
  jest.spyOn(push, 'getToken').mockImplementation(async () => `token ${steps.push('token')}`);

  expect(await getFCMToken()).toBe('token 2');
  expect(steps).toEqual(['channel default', 'token']);
  createChannel.mockRejectedValue(new Error('Not now'));
  expect(await getFCMToken()).toBe('token 3');
});
