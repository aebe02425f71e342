export * from './preferenceCentre';
export * from './pushMessages';
export * from './storedNotifications';
export * from './notificationRoute';
