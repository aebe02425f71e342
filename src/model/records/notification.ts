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
  /** Pressed, but the app has not yet done what it asks for. */
  isPendingAction: Type.Bool,
});
export interface Notification extends RecordOf<typeof notification> {}

/** Whether the airline's messages go to a device. */
export interface DevicePreference {
  activeFlag: boolean;
  /** The push token under which the device is registered. */
  deviceRegisterID?: string;
}

/** Whether a member's messages go to a device. */
export interface DeviceCustomerNumberPreference {
  activeFlag: boolean;
  device?: DevicePreference;
}
