/*
 * Turns a notification request of Expo into one flat shape with id, texts and data, wherever the
 * platform has put the fields. The check for a push trigger decides which places are searched and
 * whether the result has a messageId at all.
 */
import type { FirebaseRemoteMessage, NotificationRequest } from 'expo-notifications';

export interface NotificationContent {
  id: string;
  title: string;
  body: string;
  data: Record<string, string>;
}

export interface PressedNotification extends NotificationContent {
  /** Of the push message that the phone itself showed as this notification. */
  messageId?: string;
}

type PushTrigger = {
  type: 'push';
  remoteMessage?: FirebaseRemoteMessage;
  payload?: Record<string, unknown>;
};

/** Every road into the app carries the message's own fields somewhere else. */
export function readNotification(request: NotificationRequest): PressedNotification {
  const { identifier, content } = request;
  const push = isFromPushService(request) ? request.trigger : undefined;
  // The first place that is present wins, even if it is an empty object. A request without a push
  // trigger goes straight to the data of its content.
  const fields = push?.remoteMessage?.data ?? push?.payload ?? content.data ?? {};
  const messageId = push?.remoteMessage?.messageId ?? push?.payload?.['gcm.message_id'];
  return {
    id: identifier,
    title: content.title ?? '',
    body: content.body ?? '',
    data: Object.fromEntries(
      Object.entries(fields).filter(
        (entry): entry is [string, string] => typeof entry[1] === 'string',
      ),
    ),
    ...(push && { messageId: typeof messageId === 'string' ? messageId : identifier }),
  };
}

export function isFromPushService(
  request: NotificationRequest,
): request is NotificationRequest & { trigger: PushTrigger } {
  // The null check must come first, because the in operator throws on null.
  return request.trigger !== null && 'type' in request.trigger && request.trigger.type === 'push';
}
