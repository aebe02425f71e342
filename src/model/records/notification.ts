import { CachePropertyType as Type, record, type RecordOf } from './record';

export const notification = record('Notification', {
  id: Type.String,
  title: Type.String,
  message: Type.String,
  isRead: Type.Bool,
  /** A `NotificationAction`. */
  pushActionEnum: Type.Int,
  carrierCode: Type.OptionalString,
  flightNumber: Type.OptionalString,
  recordLocator: Type.OptionalString,
  origin: Type.OptionalString,
  /** In milliseconds since 1970. */
  departureDate: Type.OptionalDouble,
  deepLink: Type.OptionalString,
  notificationType: Type.OptionalString,
  /** The notification was pressed, but the app has not acted on it yet. */
  isPendingAction: Type.Bool,
});
export interface Notification extends RecordOf<typeof notification> {}

/** Whether a device receives the airline's notifications. */
export interface DevicePreference {
  activeFlag: boolean;
  /** The push token under which the device is registered. */
  deviceRegisterID?: string;
}

/** Whether a device receives a member's notifications. */
export interface DeviceCustomerNumberPreference {
  activeFlag: boolean;
  device?: DevicePreference;
}
