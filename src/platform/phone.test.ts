import { alerts } from './alerts';
import { backKey } from './backKey';
import { networkState } from './networkState';
import { notifications } from './notifications';
import { permissions } from './permissions';
import { phone } from './phone.web';
import { push } from './push';

const notice = { id: 'm1', title: 'Gate changed', body: 'Now B12', data: { Action: 'CheckIn' } };

test('the network is there, gone or not known yet, and a subscriber hears the present state', async () => {
  const heard: (boolean | undefined)[] = [];
  phone.network = 'unknown';
  const unsubscribe = networkState.subscribe(isOnline => heard.push(isOnline));

  window.dispatchEvent(new Event('offline'));
  window.dispatchEvent(new Event('online'));
  unsubscribe();
  phone.network = 'offline';

  expect(heard).toEqual([undefined, false, true]);
  expect(await networkState.isOnline()).toBe(false);
});

test('the press that started the app is given once', async () => {
  phone.launchNotification = notice;

  expect(await notifications.takeLaunchPress()).toEqual(notice);
  expect(await notifications.takeLaunchPress()).toBeNull();
});

test('messages reach the listeners for where the app is, and a press brings it back', async () => {
  const heard: string[] = [];
  push.onMessage(({ messageId }) => heard.push(`${messageId} in front`));
  push.onMessageInBackground(async ({ messageId }) => void heard.push(`${messageId} behind`));
  notifications.onPress(({ id }) => heard.push(`${id} pressed`));
  await permissions.requestNotifications();
  await notifications.show(notice, 'default');
  await notifications.show({ ...notice, id: 'm2' }, 'default');

  phone.deliverPush({ messageId: 'm3' });
  phone.notifications[0]?.press();
  phone.appState = 'background';
  phone.deliverPush({ messageId: 'm4' });
  phone.notifications[0]?.press();

  expect(heard).toEqual(['m3 in front', 'm1 pressed', 'm4 behind', 'm2 pressed']);
  expect(phone.notifications).toEqual([]);
  expect(phone.appState).toBe('active');
});

test('the back key asks the newest handler first and stops at the one that takes it', () => {
  const asked: string[] = [];
  const answer = (name: string, isTaken: boolean) => () => asked.push(name) > 0 && isTaken;
  backKey.subscribe(answer('screen', true));
  const closeSheet = backKey.subscribe(answer('sheet', false));

  expect(phone.pressBack()).toBe(true);
  closeSheet();
  phone.pressBack();

  expect(asked).toEqual(['sheet', 'screen', 'screen']);
});

test('an alert stands on the page until one of its buttons is pressed', () => {
  const onPress = jest.fn();
  alerts.show({
    title: 'Update Required',
    message: 'Please',
    buttons: [{ label: 'Now', onPress }],
  });
  expect(phone.alerts).toMatchObject([{ title: 'Update Required', buttons: ['Now'] }]);

  document.querySelector('button')?.click();

  expect(onPress).toHaveBeenCalledTimes(1);
  expect(phone.alerts).toEqual([]);
  expect(document.querySelector('dialog')).toBeNull();
});
