/*
 * Keeps the browser build's notifications in the list of the simulated phone. Showing one adds it
 * there if permission was granted, and its press takes it off, tells the listeners and then makes
 * the app active.
 */
import { permissions } from '../permissions';
import { notificationPresses, phone, type ShownNotification } from '../phone.web';
import type { Notifications } from '.';

export const notifications: Notifications = {
  createChannel: async () => {},
  async show(content) {
    if (!(await permissions.hasNotifications())) return;
    // An id appears once at most: showing m1 again drops the old entry and appends the new one at
    // the end.
    remove(content.id);
    const shown: ShownNotification = {
      ...content,
      press() {
        remove(content.id);
        notificationPresses.notify(content);
        phone.appState = 'active';
      },
    };
    phone.notifications.push(shown);
  },
  cancel: async id => remove(id),
  onPress: notificationPresses.add,
  async takeLaunchPress() {
    const pressed = phone.launchNotification;
    phone.launchNotification = null;
    return pressed;
  },
};

function remove(id: string) {
  const at = phone.notifications.findIndex(shown => shown.id === id);
  // For an unknown id, findIndex gives -1, and splice(-1, 1) would remove the last notification
  // instead of none.
  if (at >= 0) phone.notifications.splice(at, 1);
}
