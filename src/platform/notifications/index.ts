import {
  addNotificationResponseReceivedListener,
  AndroidImportance,
  clearLastNotificationResponse,
  dismissNotificationAsync,
  getLastNotificationResponse,
  type NotificationResponse,
  scheduleNotificationAsync,
  setNotificationChannelAsync,
  setNotificationHandler,
} from 'expo-notifications';

import type { Unsubscribe } from '../listeners';
import {
  isFromPushService,
  type NotificationContent,
  parseNotification,
  type PressedNotification,
} from './parseNotification';

export type { NotificationContent, PressedNotification };

interface NotificationChannel {
  id: string;
  name: string;
}

/** Shows the app's own notifications, and reports presses on all notifications. Each press is reported once. */
export interface Notifications {
  /** Android needs a channel before the first notification. Creating it again is harmless. */
  createChannel(channel: NotificationChannel): Promise<void>;
  show(notification: NotificationContent, channelId: string): Promise<void>;
  cancel(id: string): Promise<void>;
  /** Reports presses while the app is running, including those that bring it back from the background. */
  onPress(listener: (notification: PressedNotification) => void): Unsubscribe;
  /** Resolves to the press that started the app, if there was one. */
  takeLaunchPress(): Promise<PressedNotification | null>;
}

setNotificationHandler({
  async handleNotification({ request }) {
    // For a push message, an open app shows its own notification, so the phone must not show a second one.
    const isShown = !isFromPushService(request);
    return {
      shouldShowBanner: isShown,
      shouldShowList: isShown,
      shouldPlaySound: isShown,
      shouldSetBadge: false,
    };
  },
});

export const notifications: Notifications = {
  async createChannel({ id, name }) {
    await setNotificationChannelAsync(id, { name, importance: AndroidImportance.HIGH });
  },
  async show({ id, ...content }, channelId) {
    await scheduleNotificationAsync({ identifier: id, content, trigger: { channelId } });
  },
  cancel: dismissNotificationAsync,
  onPress(listener) {
    const subscription = addNotificationResponseReceivedListener(response => {
      const pressed = takePress(response);
      if (pressed) listener(pressed);
    });
    return () => subscription.remove();
  },
  async takeLaunchPress() {
    const response = getLastNotificationResponse();
    return response && takePress(response);
  },
};

let lastTakenPress = '';

/**
 * Returns each press only once, and null after that. This is necessary because the package reports the press that starts the app
 * twice: as an event, and as the last response.
 */
function takePress({ notification }: NotificationResponse): PressedNotification | null {
  const press = `${notification.request.identifier} ${notification.date}`;
  if (press === lastTakenPress) return null;
  lastTakenPress = press;
  clearLastNotificationResponse();
  return parseNotification(notification.request);
}
