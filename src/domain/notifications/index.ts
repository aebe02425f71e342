export { useAreNotificationsHeld, useHoldNotifications } from './heldNotifications';
export { leadsToTrip, openNotificationTarget, TripUnavailable } from './openNotificationTarget';
export {
  areNotificationsWanted,
  setNotificationsWanted,
  subscribeToBrevanNotificationsService,
  subscribeToTrip,
} from './preferenceCentre';
export {
  getFCMToken,
  listenToForegroundEvent,
  listenToForegroundNotifications,
  onNotificationOpenedAppFromQuit,
  processNotification,
  showLocalNotification,
} from './pushMessages';
export {
  clearAllNotifications,
  purgeExpiredNotifications,
  setNotificationAsProcessed,
  setNotificationAsRead,
  useNotifications,
} from './storedNotifications';
