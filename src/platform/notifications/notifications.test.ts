/*
 * Runs the same scenarios against the phone and the browser implementation of notifications and
 * push. Surroundings hides how each of them is pressed, messaged or started from outside. For the
 * phone, the Expo modules are replaced by small fakes that keep channels, shown notifications and
 * the last press in the variables below. That state and the simulated phone are shared by all
 * tests here, so each test has to leave no listener or notification that disturbs the next. The
 * last test covers the push token of the phone implementation alone.
 */
import type { Notification, NotificationHandler, NotificationResponse } from 'expo-notifications';

import { createListeners } from '../listeners';
import { permissions } from '../permissions';
import { phone } from '../phone.web';
import { push as browserPush, type Push, type PushMessage } from '../push';
import { notifications as browserNotifications, type Notifications } from './index';

const notice = { id: 'm1', title: 'Gate changed', body: 'Now B12', data: { Action: 'CheckIn' } };

/** What happens to the app from outside, on a phone or in the browser. */
interface Surroundings {
  notifications: Notifications;
  push: Push;
  getShown(): string[];
  press(id: string): void;
  deliver(message: PushMessage): void;
  /** Presses a notification that starts the app, so there is no listener yet. */
  startByPress(): void;
}

const browser: Surroundings = {
  notifications: browserNotifications,
  push: browserPush,
  getShown: () => phone.notifications.map(({ id }) => id),
  press: pressed => phone.notifications.find(({ id }) => id === pressed)?.press(),
  deliver: phone.deliverPush,
  // In the browser, a launch press is only stored and no event follows.
  startByPress: () => (phone.launchNotification = notice),
};

/**
 * As on Android, a notification for a channel that was never created is not shown, so a scenario
 * that skips createChannel fails on the phone.
 */
const channels = new Set<string>();
const shown = new Map<string, Notification>();
const arrivals = createListeners<Notification>();
const presses = createListeners<NotificationResponse>();
/**
 * Stays set after a press until the app clears it, so the same press can be found here and also
 * arrive as an event.
 */
let lastPress: NotificationResponse | null = null;
let handler: NotificationHandler;
/**
 * The background task that the push module defines. Keeping it lets deliver run it as the system
 * would.
 */
let wakeApp: (task: { data: object }) => void;

const mockTokenRequest = jest.fn();
jest.mock('expo', () => ({
  requireNativeModule: () => ({ getDevicePushTokenAsync: mockTokenRequest }),
}));
jest.mock('expo-task-manager', () => mockTasks);
/**
 * Jest moves the mock calls to the top of the file, but their factories run only when a module is
 * first loaded. That happens in onPhone, so this constant must stay above it. Its name must begin
 * with "mock", or Jest rejects the factory.
 */
const mockTasks = { defineTask: (_name: string, task: typeof wakeApp) => (wakeApp = task) };

jest.mock('expo-notifications', () => mockExpoNotifications);
const mockExpoNotifications = {
  AndroidImportance: {},
  registerTaskAsync: async () => {},
  setNotificationHandler: (given: NotificationHandler) => (handler = given),
  setNotificationChannelAsync: async (id: string) => void channels.add(id),
  scheduleNotificationAsync: (request: { trigger: { channelId: string } }) =>
    channels.has(request.trigger.channelId) && arrive(request),
  dismissNotificationAsync: async (id: string) => void shown.delete(id),
  addNotificationReceivedListener: (listener: (notification: Notification) => void) => ({
    remove: arrivals.add(listener),
  }),
  addNotificationResponseReceivedListener: (listener: (press: NotificationResponse) => void) => ({
    remove: presses.add(listener),
  }),
  getLastNotificationResponse: () => lastPress,
  clearLastNotificationResponse: () => (lastPress = null),
};

/** Phones report every notification to an open app, even the app's own, and call its handler to find out whether to show it. */
async function arrive(request: object) {
  const notification = { date: performance.now(), request } as Notification;
  arrivals.notify(notification);
  const { shouldShowBanner } = await handler.handleNotification(notification);
  // The map is keyed by identifier, so a second notification with the same id replaces the first,
  // and one that the handler declines never counts as shown.
  if (shouldShowBanner) shown.set(notification.request.identifier, notification);
}

function deliverPress(notification: Notification) {
  lastPress = { notification, actionIdentifier: 'default' };
  presses.notify(lastPress);
}

/**
 * The file names with their extension load the phone implementations, while the plain imports
 * above give those of the browser.
 */
const onPhone: Surroundings = {
  ...jest.requireActual<{ notifications: Notifications }>('./index.ts'),
  ...jest.requireActual<{ push: Push }>('../push/index.ts'),
  getShown: () => [...shown.keys()],
  press(id) {
    const notification = shown.get(id);
    shown.delete(id);
    phone.appState = 'active';
    if (notification) deliverPress(notification);
  },
  deliver(message) {
    // The title travels in the content of the request and the other fields in remoteMessage, which
    // are the places where the parser looks for them.
    const { title, ...remoteMessage } = message;
    const trigger = { type: 'push', remoteMessage };
    if (phone.appState === 'active') {
      // The listeners are called before arrive first waits, so the message is already received
      // when deliver returns. Only the decision to show it comes later.
      void arrive({ identifier: 'any', content: { title }, trigger });
    }
    // The task runs in the foreground, too. The push module has to ignore it then, or m3 would be
    // received twice.
    wakeApp({ data: { notification: null, ...message } });
  },
  startByPress() {
    // The id becomes the identifier of the request and the trigger is null, so this reads as the
    // app's own notification and comes out equal to notice, without a messageId.
    const { id, ...content } = notice;
    const notification = { date: 0, request: { identifier: id, content, trigger: null } };
    deliverPress(notification as unknown as Notification);
    // The event may arrive late, when there is already a listener.
    const press = lastPress;
    // The app may clear lastPress before the timer runs, so press holds on to the response.
    setTimeout(() => press && presses.notify(press));
  },
};

describe.each([
  ['on a phone', onPhone],
  ['in the browser', browser],
])('%s', (_where, { notifications, push, ...surroundings }) => {
  const { getShown, press, deliver, startByPress } = surroundings;

  test('the press that started the app is reported only once', async () => {
    const received = jest.fn();
    startByPress();
    const unsubscribe = notifications.onPress(received);

    expect(await notifications.takeLaunchPress()).toEqual(notice);
    // Timers with the same delay fire in the order they were set, so the late event of
    // startByPress has arrived before the checks below.
    await new Promise(resolve => setTimeout(resolve));
    expect(await notifications.takeLaunchPress()).toBeNull();
    expect(received).not.toHaveBeenCalled();
    // Otherwise this listener would also get the presses of the next scenario.
    unsubscribe();
  });

  test('messages reach the listener for the foreground or the background, and a press brings the app back', async () => {
    const received: string[] = [];
    const data = { Action: 'CheckIn' };
    push.onMessage(({ messageId, title }) => received.push(`${messageId} in front: ${title}`));
    push.onMessageInBackground(async ({ messageId }) => void received.push(`${messageId} behind`));
    notifications.onPress(({ id }) => received.push(`${id} pressed`));
    await permissions.requestNotifications();
    await notifications.createChannel({ id: 'default', name: 'Flights' });
    // Permission and channel have to come first: without the permission the browser shows nothing,
    // and without the channel the phone fake shows nothing.
    for (const id of ['m0', 'm1', 'm2']) await notifications.show({ ...notice, id }, 'default');
    await notifications.cancel('m0');

    deliver({ messageId: 'm3', title: 'Storm', data });
    // Gives the phone fake a turn to ask the handler about m3. Had it been shown, its identifier
    // "any" would be in the list.
    await Promise.resolve();
    expect(getShown()).toEqual(['m1', 'm2']);
    press('m1');
    // From here a message must reach only the background listener, and the press on m2 must make
    // the app active again.
    phone.appState = 'background';
    deliver({ messageId: 'm4', data });
    press('m2');

    expect(received).toEqual(['m3 in front: Storm', 'm1 pressed', 'm4 behind', 'm2 pressed']);
    expect(getShown()).toEqual([]);
    expect(phone.appState).toBe('active');
  });
});

test('the push token is requested again after a failure or a timeout', async () => {
  mockTokenRequest
    .mockRejectedValueOnce(new Error('offline'))
    .mockReturnValueOnce(new Promise(() => {}))
    .mockResolvedValue('token');
  const { push } = onPhone;

  await expect(push.getToken()).rejects.toThrow('offline');

  // The fake clock has to be in place before getToken starts its timer, or advancing the time
  // would not reach it.
  jest.useFakeTimers();
  // The expectation is attached before the time advances, so the rejection has a handler when it
  // happens.
  const unanswered = expect(push.getToken()).rejects.toThrow('no push token');
  await jest.advanceTimersByTimeAsync(30_000);
  jest.useRealTimers();
  await unanswered;

  // Two calls at once share one request. With the failed and the unanswered one before, four calls
  // of getToken make three native requests.
  expect(await Promise.all([push.getToken(), push.getToken()])).toEqual(['token', 'token']);
  expect(mockTokenRequest).toHaveBeenCalledTimes(3);
});
