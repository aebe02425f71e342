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
  /** The text that the push service itself would show. Some messages have their text in `data` instead, or none at all. */
  title?: string;
  body?: string;
  data?: Record<string, string>;
}

export interface Push {
  /** Identifies the app on this phone to the push service. Needs a network the first time. */
  getToken(): Promise<string>;
  /** Receives messages while the app is open. */
  onMessage(listener: (message: PushMessage) => void): Unsubscribe;
  /**
   * Receives messages while the app is in the background or not running. Call this once, while the app loads. The phone may
   * suspend the app again when the listener's promise settles.
   */
  onMessageInBackground(listener: (message: PushMessage) => Promise<void>): void;
}

/** The task that receives push messages. Phones remember its name, and run the task even if the app is not running. */
const BACKGROUND_TASK = 'push-messages';

/** An iPhone that cannot reach Apple may return neither a token nor an error. */
const TOKEN_TIMEOUT_MS = 30_000;

let tokenRequest: Promise<string> | undefined;

export const push: Push = {
  getToken() {
    tokenRequest ??= requestPushToken().finally(() => (tokenRequest = undefined));
    return tokenRequest;
  },
  onMessage(listener) {
    const subscription = addNotificationReceivedListener(({ request }) => {
      // The app's own notifications arrive here, too.
      if (isFromPushService(request)) listener(parseNotification(request));
    });
    return () => subscription.remove();
  },
  onMessageInBackground(listener) {
    defineTask<NotificationTaskPayload>(BACKGROUND_TASK, async ({ data }) => {
      // Phones also run the task while the app is open.
      const message = appState.current() === 'background' && parseBackgroundMessage(data);
      if (message) await listener(message);
    });
    registerTaskAsync(BACKGROUND_TASK).catch((error: unknown) =>
      console.warn('Push messages will not wake the app:', error),
    );
  },
};

/** Replaces `getDevicePushTokenAsync` of the package. That function could wait forever, and would then block later calls, too. */
function requestPushToken(): Promise<string> {
  const manager = requireNativeModule<{ getDevicePushTokenAsync(): Promise<string> }>(
    'ExpoPushTokenManager',
  );
  const timeoutRejection = new Promise<never>((_, reject) =>
    setTimeout(() => reject(new Error('The phone gives no push token')), TOKEN_TIMEOUT_MS),
  );
  return Promise.race([manager.getDevicePushTokenAsync(), timeoutRejection]);
}
