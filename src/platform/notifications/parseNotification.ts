import type {
  FirebaseRemoteMessage,
  NotificationRequest,
  NotificationTaskPayload,
} from 'expo-notifications';

export interface NotificationContent {
  id: string;
  title: string;
  body: string;
  data: Record<string, string>;
}

export interface PressedNotification extends NotificationContent {
  /** The id of the push message, if this notification comes from one. */
  messageId?: string;
}

type PushTrigger = {
  type: 'push';
  remoteMessage?: FirebaseRemoteMessage;
  payload?: Record<string, unknown>;
};

/** On Android, the data of a push message is in `remoteMessage`, or in `content` after a press. On iOS, it is in `payload`. */
export function parseNotification(request: NotificationRequest): PressedNotification {
  const { identifier, content } = request;
  const push = isFromPushService(request) ? request.trigger : undefined;
  const fields = push?.remoteMessage?.data ?? push?.payload ?? content.data ?? {};
  const messageId = push?.remoteMessage?.messageId ?? push?.payload?.['gcm.message_id'];
  return {
    id: identifier,
    title: content.title ?? '',
    body: content.body ?? '',
    data: pickTexts(fields),
    ...(push && { messageId: typeof messageId === 'string' ? messageId : identifier }),
  };
}

/** The push message that has woken the app. Undefined for a press, which `notifications` reports. */
export function parseBackgroundMessage(payload: NotificationTaskPayload) {
  if ('actionIdentifier' in payload) return undefined;
  const { data } = payload;
  const messageId = 'messageId' in payload ? payload.messageId : data['gcm.message_id'];
  return {
    messageId: typeof messageId === 'string' ? messageId : undefined,
    data: pickTexts(data),
  };
}

function pickTexts(fields: Record<string, unknown>): Record<string, string> {
  const isText = (entry: [string, unknown]): entry is [string, string] =>
    typeof entry[1] === 'string';
  return Object.fromEntries(Object.entries(fields).filter(isText));
}

export function isFromPushService(
  request: NotificationRequest,
): request is NotificationRequest & { trigger: PushTrigger } {
  return request.trigger !== null && 'type' in request.trigger && request.trigger.type === 'push';
}
