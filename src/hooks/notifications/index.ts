export { followNotification, leadsToTrip, TripNotReached } from './followNotification';
export { useAreNotificationsHeld, useHeldNotifications } from './heldNotifications';
export {
  areNotificationsWanted,
  changeNotifications,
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
