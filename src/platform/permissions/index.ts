import {
  getPermissionsAsync,
  IosAuthorizationStatus,
  type NotificationPermissionsStatus,
  requestPermissionsAsync,
} from 'expo-notifications';
import { requestTrackingPermissionsAsync } from 'expo-tracking-transparency';

import { appState } from '../appState';

export interface Permissions {
  /** Never asks the traveller. */
  hasNotifications(): Promise<boolean>;
  requestNotifications(): Promise<boolean>;
  /** Only iOS asks; elsewhere the answer is yes. */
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

/** Provisional: iOS delivers quietly until the traveller decides. */
const allowsNotifications = ({ granted, ios }: NotificationPermissionsStatus) =>
  granted || ios?.status === IosAuthorizationStatus.PROVISIONAL;

/** iOS answers the tracking question with no, without showing it, while the app is still starting. */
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
