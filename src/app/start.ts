import { findTripsToBoard } from '@/domain/boardingPasses';
import {
  listenToForegroundEvent,
  listenToForegroundNotifications,
  onNotificationOpenedAppFromQuit,
  processNotification,
  showLocalNotification,
} from '@/domain/notifications';
import { requireNativeModules } from '@/platform/nativeModules';
import { operatingSystem } from '@/platform/operatingSystem';
import { push } from '@/platform/push';
import { splashScreen } from '@/platform/splashScreen';
import { ExperienceMonitor } from '@/services/logger';
import { provideTripsToBoard } from '@/services/session';
import { isReleased } from '@/state';

/** Call this once, before the first screen. It also runs when a push message wakes the app without showing a screen. */
export function start() {
  requireNativeModules();
  void splashScreen.keep(); // until there is a screen to show
  provideTripsToBoard(() => findTripsToBoard());
  if (operatingSystem === 'android' && isReleased('notifications')) {
    push.onMessageInBackground(async message => {
      await Promise.all([processNotification(message), showLocalNotification(message)]);
    });
  }
  ExperienceMonitor.initialize([
    onNotificationOpenedAppFromQuit,
    listenToForegroundEvent,
    listenToForegroundNotifications,
  ]);
}
