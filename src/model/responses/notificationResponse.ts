import { type Accepted, flag, list, nullable, object, optional, sparse, text } from './format';

/** A push message, or the notification that shows it. */
export const notificationResponseSchema = object({
  title: optional(text),
  body: optional(text),
  data: sparse({
    Title: text,
    Body: text,
    RecordLocator: text,
    Action: text,
    NotificationType: text,
    CarrierCode: text,
    FlightNumber: text,
    Origin: text,
    DepartureDate: text,
    DeepLink: text,
  }),
});
export interface NotificationResponse extends Accepted<typeof notificationResponseSchema> {}

/** Null or absent if the device is not registered. */
export const devicePreferenceResponseSchema = nullable(
  sparse({ activeFlag: flag, deviceRegisterID: text }),
);
export type DevicePreferenceResponse = Accepted<typeof devicePreferenceResponseSchema>;

export const deviceCustomerNumberPreferenceResponseSchema = nullable(
  list(nullable(sparse({ activeFlag: flag, device: devicePreferenceResponseSchema }))),
);
export type DeviceCustomerNumberPreferenceResponse = Accepted<
  typeof deviceCustomerNumberPreferenceResponseSchema
>;
