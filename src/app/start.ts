import { findTripsToBoard } from '@/domain/boardingPasses';
import {
  listenToForegroundEvent,
  listenToForegroundNotifications,
  onNotificationOpenedAppFromQuit,
  processNotification,
  showLocalNotification,
} from '@/domain/notifications';
import { operatingSystem } from '@/platform/operatingSystem';
import { push } from '@/platform/push';
import { splashScreen } from '@/platform/splashScreen';
import { ExperienceMonitor } from '@/services/logger';
import { provideTripsToBoard } from '@/services/session';
import { isReleased } from '@/state';

/** What must be in place before the first screen: it runs once, also when a message wakes the app without one. */
export function start() {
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
