/*
 * Answers permission requests from the simulated phone's settings. Notifications count as refused
 * until the app has requested them, even if the answer would be yes.
 */
import { phone } from '../phone.web';
import type { Permissions } from '.';

let wasAskedForNotifications = false;

export const permissions: Permissions = {
  hasNotifications: async () => wasAskedForNotifications && phone.answers.notifications,
  async requestNotifications() {
    wasAskedForNotifications = true;
    return phone.answers.notifications;
  },
  // The tracking answer matters only on a simulated iPhone.
  requestTracking: async () => phone.operatingSystem !== 'ios' || phone.answers.tracking,
};
