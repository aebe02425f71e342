export { openNotificationTarget, leadsToTrip, TripUnavailable } from './openNotificationTarget';
export { useAreNotificationsHeld, useHoldNotifications } from './heldNotifications';
export {
  areNotificationsWanted,
  setNotificationsWanted,
  subscribeToBrevanNotificationsService,
  updateDeviceBookingPreference,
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
