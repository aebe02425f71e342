import { requireNativeModule } from 'expo';
import {
  addNotificationReceivedListener,
  type NotificationTaskPayload,
  registerTaskAsync,
} from 'expo-notifications';
import { defineTask } from 'expo-task-manager';

import { appState } from '../appState';
import type { Unsubscribe } from '../listeners';
import {
  isFromPushService,
  parseBackgroundMessage,
  parseNotification,
} from '../notifications/parseNotification';

export interface PushMessage {
  messageId?: string;
  /** What the push service itself would show. A message may have its words here, in `data`, or nowhere. */
  title?: string;
  body?: string;
  data?: Record<string, string>;
}

export interface Push {
  /** By this the push service knows the app on this phone. Needs a network the first time. */
  getToken(): Promise<string>;
  /** Messages while the app is open. */
  onMessage(listener: (message: PushMessage) => void): Unsubscribe;
  /**
   * Messages while it is in the background, or not running: to be called while the app loads, once. The phone lets the
   * app sleep again when the promise settles.
   */
  onMessageInBackground(listener: (message: PushMessage) => Promise<void>): void;
}

/** Phones remember it by this name while the app is not running. */
const BACKGROUND_TASK = 'push-messages';

/** An iPhone that cannot reach Apple may give neither a token nor an error. */
const TOKEN_TIMEOUT_MS = 30_000;

let tokenRequest: Promise<string> | undefined;

export const push: Push = {
  getToken() {
    tokenRequest ??= requestPushToken().finally(() => (tokenRequest = undefined));
    return tokenRequest;
  },
  onMessage(listener) {
    const subscription = addNotificationReceivedListener(({ request }) => {
      // The app's own notifications come this way too.
      if (isFromPushService(request)) listener(parseNotification(request));
    });
    return () => subscription.remove();
  },
  onMessageInBackground(listener) {
    defineTask<NotificationTaskPayload>(BACKGROUND_TASK, async ({ data }) => {
      // Phones run the task for an open app too.
      const message = appState.current() === 'background' && parseBackgroundMessage(data);
      if (message) await listener(message);
    });
    registerTaskAsync(BACKGROUND_TASK).catch((error: unknown) =>
      console.warn('Push messages will not wake the app:', error),
    );
  },
};

/** The package's own function would wait for ever, and so would everybody who asks later. */
function requestPushToken(): Promise<string> {
  const manager = requireNativeModule<{ getDevicePushTokenAsync(): Promise<string> }>(
    'ExpoPushTokenManager',
  );
  const timeoutRejection = new Promise<never>((_, reject) =>
    setTimeout(() => reject(new Error('The phone gives no push token')), TOKEN_TIMEOUT_MS),
  );
  return Promise.race([manager.getDevicePushTokenAsync(), timeoutRejection]);
}
