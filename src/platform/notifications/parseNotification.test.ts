/*
 * Feeds the parser the shapes in which Android and iOS hand over a notification or a background
 * message, and checks that the same id, texts and data come out of each.
 */
import type { NotificationRequest, NotificationTaskPayload } from 'expo-notifications';

import { parseBackgroundMessage, parseNotification } from './parseNotification';

const data = { Title: 'Gate changed', Action: 'CheckIn' };
/**
 * The data is null so that the iOS case passes only if the fields are read from the payload of the
 * trigger.
 */
const content = { title: 'Gate changed', body: null, data: null };

// The requests are in the formats of the native modules on Android and iOS.
test.each([
  [
    'a notification of the app itself',
    { identifier: 'm1', trigger: null, content: { ...content, data } },
    undefined,
  ],
  [
    'a message to an open app on Android',
    {
      identifier: 'tag',
      trigger: {
        type: 'push',
        remoteMessage: { messageId: 'm1', data: { ...data, dataString: null } },
      },
      content: { ...content, data },
    },
    'm1',
  ],
  [
    'a press on a message that Android has shown',
    {
      identifier: 'm1',
      trigger: { type: 'push', channelId: null },
      content: { ...content, data: { ...data, 'google.ttl': 3600 } },
    },
    'm1',
  ],
  [
    'a message on iOS',
    {
      identifier: 'A1B2',
      trigger: { type: 'push', payload: { ...data, aps: { alert: {} }, 'gcm.message_id': 'm1' } },
      content,
    },
    'm1',
  ],
])('the id, texts and data are read from %s', (_road, request, messageId) => {
  const notification = parseNotification(request as unknown as NotificationRequest);

  // The match allows further fields in data. iOS needs this, because gcm.message_id is a text as
  // well and stays among them.
  expect(notification).toMatchObject({
    id: request.identifier,
    title: 'Gate changed',
    body: '',
    data,
  });
  // The expected m1 comes from remoteMessage, from the identifier or from gcm.message_id,
  // depending on the case. The app's own notification has none.
  expect(notification.messageId).toBe(messageId);
});

// Android puts the messageId beside the data, iOS inside it.
test.each([
  ['Android', { messageId: 'm1', notification: null, data: { ...data, dataString: null } }],
  ['iOS', { notification: null, data: { ...data, 'gcm.message_id': 'm1', count: 2 }, aps: {} }],
])('a message that wakes the app on %s is read like one to an open app', (_phone, payload) => {
  const message = parseBackgroundMessage(payload as unknown as NotificationTaskPayload);

  expect(message).toMatchObject({ messageId: 'm1', data });
});
