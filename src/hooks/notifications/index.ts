export { followNotification, TripNotReached } from './followNotification';
export {
  holdNotifications,
  holdNotificationsDuring,
  useAreNotificationsHeld,
  useHeldNotifications,
} from './heldNotifications';
export {
  fetchDevicePreference,
  patchDeviceNotifications,
  subscribeToBrevanNotificationsService,
  updateDeviceBookingPreference,
} from './preferenceCentre';
export {
  getFCMToken,
  handleNotificationTap,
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
