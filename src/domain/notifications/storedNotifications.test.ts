import { act, renderHook, waitFor } from '@testing-library/react';

import { Cache, CacheProvider, CacheWriteMode } from '@/cache';
import { NotificationAction } from '@/model/enumerations';
import type { Notification } from '@/model/records';
import { phone } from '@/platform/phone.web';

import { clearAllNotifications, useNotifications } from './storedNotifications';

const HOUR = 3_600_000;
const hoursAgo = (hours: number) => Date.now() - hours * HOUR;

const makeNotification = (id: string, parts: Partial<Notification> = {}): Notification => ({
  id,
  title: 'Gate B7',
  message: '',
  pushActionEnum: NotificationAction.None,
  isRead: false,
  isPendingAction: false,
  ...parts,
});

const store = (...records: Notification[]) =>
  Cache.write(transaction =>
    records.forEach(record =>
      transaction.create('CacheNotification', record, CacheWriteMode.LOOSE),
    ),
  );
const readStored = async () => (await Cache.objects('CacheNotification')).map(({ id }) => id);

beforeEach(clearAllNotifications);

test('notifications are listed until two days after the departure, then purged', async () => {
  await store(
    makeNotification('undated'),
    makeNotification('recent', { departureDate: hoursAgo(47), isRead: true }),
    makeNotification('old', { departureDate: hoursAgo(48) }),
  );
  const { result, rerender } = renderHook(useNotifications, { wrapper: CacheProvider });
  const listIds = () => result.current.notifications.map(({ id }) => id);
  await waitFor(() => expect(listIds()).toEqual(['undated', 'recent']));

  const { notifications } = result.current;
  rerender();
  expect(result.current.notifications).toBe(notifications);

  phone.clockAheadMs = HOUR;
  rerender();
  expect(listIds()).toEqual(['undated']);
  await act(result.current.purgeExpiredNotifications);
  expect(await readStored()).toEqual(['undated']);
});

test('marks are added to the stored notification, and do not restore a deleted one', async () => {
  const pressed = makeNotification('pressed', { isPendingAction: true });
  await store(pressed);
  const { result } = renderHook(useNotifications, { wrapper: CacheProvider });
  await waitFor(() => expect(result.current.hasUnreadNotifications).toBe(true));

  await act(() => result.current.setNotificationAsRead(pressed));
  await act(() => result.current.setNotificationAsProcessed(pressed));
  expect(result.current).toMatchObject({
    hasUnreadNotifications: false,
    notifications: [{ isRead: true, isPendingAction: false }],
  });

  await act(clearAllNotifications);
  await act(() => result.current.setNotificationAsRead(pressed));
  expect(result.current.notifications).toEqual([]);
});

test('a pressed notification without text is listed only until the app has opened its target', async () => {
  const pressed = makeNotification('pressed', { title: '', isRead: true, isPendingAction: true });
  await store(pressed);
  const { result } = renderHook(useNotifications, { wrapper: CacheProvider });
  await waitFor(() => expect(result.current.notifications).toMatchObject([{ id: 'pressed' }]));

  await act(() => result.current.setNotificationAsProcessed(pressed));
  expect(result.current.notifications).toEqual([]);
  await act(result.current.purgeExpiredNotifications);
  expect(await readStored()).toEqual([]);
});
