import { findEnumMember, NotificationAction } from '@/model/enumerations';
import type {
  DeviceCustomerNumberPreference,
  DevicePreference,
  Notification,
} from '@/model/records';
import type {
  DeviceCustomerNumberPreferenceResponse,
  DevicePreferenceResponse,
  NotificationResponse,
} from '@/model/responses';
import { mapIfDefined } from '@/model/utilities';

import { itemsOf, normalizeTime, pick } from './sparseResponses';

/**
 * A message without an identifier gets one that is built from its booking, action and type. So messages for which all three are
 * equal share one identifier.
 */
export function mapNotificationResponseToMemory(
  { title, body, data }: NotificationResponse,
  id = [data.RecordLocator, data.Action, data.NotificationType].join('_'),
): Notification {
  return {
    id,
    title: data.Title || title || '',
    message: data.Body || body || '',
    isRead: false,
    isPendingAction: false,
    pushActionEnum: findEnumMember(NotificationAction, data.Action) ?? NotificationAction.None,
    carrierCode: data.CarrierCode ?? undefined,
    flightNumber: data.FlightNumber ?? undefined,
    recordLocator: data.RecordLocator ?? undefined,
    origin: data.Origin ?? undefined,
    departureDate: Date.parse(normalizeTime(data.DepartureDate)) || undefined,
    deepLink: data.DeepLink ?? undefined,
    notificationType: data.NotificationType ?? undefined,
  };
}

/** Undefined if the device is not registered. */
export function mapDevicePreferenceResponseToMemory(
  response: DevicePreferenceResponse | undefined,
): DevicePreference | undefined {
  return mapIfDefined(response, device => ({
    ...pick(device, 'deviceRegisterID'),
    activeFlag: device.activeFlag ?? false,
  }));
}

export function mapDeviceCustomerNumberPreferenceResponseToMemory(
  response: DeviceCustomerNumberPreferenceResponse | undefined,
): DeviceCustomerNumberPreference[] {
  return itemsOf(response).map(({ activeFlag, device }) => ({
    activeFlag: activeFlag ?? false,
    device: mapDevicePreferenceResponseToMemory(device),
  }));
}
