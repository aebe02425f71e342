import {
  getPermissionsAsync,
  IosAuthorizationStatus,
  type NotificationPermissionsStatus,
  requestPermissionsAsync,
} from 'expo-notifications';
import { requestTrackingPermissionsAsync } from 'expo-tracking-transparency';

import { appState } from '../appState';

export interface Permissions {
  /** Whether the app may show notifications. Does not request the permission. */
  hasNotifications(): Promise<boolean>;
  requestNotifications(): Promise<boolean>;
  /** On iOS, asks the traveller whether the app may track them. On Android, resolves to true. */
  requestTracking(): Promise<boolean>;
}

export const permissions: Permissions = {
  hasNotifications: async () => allowsNotifications(await getPermissionsAsync()),
  requestNotifications: async () => allowsNotifications(await requestPermissionsAsync()),
  async requestTracking() {
    await waitUntilAppIsActive();
    return (await requestTrackingPermissionsAsync()).granted;
  },
};

/** With the provisional status, iOS delivers notifications quietly until the traveller decides. */
const allowsNotifications = ({ granted, ios }: NotificationPermissionsStatus) =>
  granted || ios?.status === IosAuthorizationStatus.PROVISIONAL;

/** While the app is still starting, iOS refuses tracking without asking the traveller. */
function waitUntilAppIsActive(): Promise<void> {
  if (appState.current() === 'active') return Promise.resolve();
  return new Promise(resolve => {
    const unsubscribe = appState.subscribe(state => {
      if (state !== 'active') return;
      unsubscribe();
      resolve();
    });
  });
}
