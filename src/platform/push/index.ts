import { requireNativeModule } from 'expo';
import { addNotificationReceivedListener } from 'expo-notifications';

import type { Unsubscribe } from '../listeners';
import { isFromPushService, readNotification } from '../notifications/readNotification';

export interface PushMessage {
  messageId?: string;
  data?: Record<string, string>;
}

export interface Push {
  /** By this the push service knows the app on this phone. Needs a network the first time. */
  getToken(): Promise<string>;
  /** Messages while the app is open. */
  onMessage(listener: (message: PushMessage) => void): Unsubscribe;
  /** Messages while it is in the background. */
  onMessageInBackground(listener: (message: PushMessage) => void): Unsubscribe;
}

let tokenRequest: Promise<string> | undefined;

export const push: Push = {
  // The package's own function repeats one failed request's failure for ever.
  getToken() {
    const manager = requireNativeModule<{ getDevicePushTokenAsync(): Promise<string> }>(
      'ExpoPushTokenManager',
    );
    tokenRequest ??= manager.getDevicePushTokenAsync().finally(() => (tokenRequest = undefined));
    return tokenRequest;
  },
  onMessage(listener) {
    const subscription = addNotificationReceivedListener(({ request }) => {
      // The app's own notifications come this way too.
      if (!isFromPushService(request)) return;
      const { messageId, data } = readNotification(request);
      listener({ messageId, data });
    });
    return () => subscription.remove();
  },
  // A sleeping app is woken for a message only by way of expo-task-manager, which is not installed yet.
  onMessageInBackground: () => () => {},
};
