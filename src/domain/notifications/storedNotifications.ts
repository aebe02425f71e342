import { useState } from 'react';

import {
  Cache,
  CacheWriteMode,
  mapCacheNotificationToMemory,
  type StoredObject,
  useCacheQuery,
} from '@/cache';
import type { Notification } from '@/model/records';

/** Some messages only lead somewhere when they are pressed. */
export const hasText = ({ title, message }: Notification): boolean =>
  `${title}${message}`.trim() !== '';

export async function purgeExpiredNotifications(): Promise<void> {
  const stored = await Cache.objects('CacheNotification');
  const expired = stored.filter(isObsolete);
  await Cache.write(transaction =>
    expired.forEach(notification => transaction.delete(notification)),
  );
}

/** One without words is kept until the app has done what it asks for. */
const isObsolete = (notification: StoredObject<'CacheNotification'>): boolean =>
  notification.isExpired() || !(hasText(notification) || notification.isPendingAction);

export const clearAllNotifications = () =>
  Cache.write(transaction => transaction.deleteAll('CacheNotification'));

export const setNotificationAsRead = (notification: Notification) =>
  mark(notification, { isRead: true });

/** The app has done, or begins to do, what the pressed notification asks for. */
export const setNotificationAsProcessed = (notification: Notification) =>
  mark(notification, { isPendingAction: false });

/** What the caller holds may be old: other marks stay as they are stored, and what was cleared does not come back. */
const mark = ({ id }: Notification, marks: Partial<Notification>) =>
  Cache.write(transaction => {
    const stored = transaction.find('CacheNotification', id);
    if (stored) {
      transaction.create('CacheNotification', { ...stored, ...marks }, CacheWriteMode.LOOSE);
    }
  });

export function useNotifications() {
  const stored = useCacheQuery('CacheNotification');
  const notifications = useStableList(
    stored.filter(notification => !isObsolete(notification)).map(mapCacheNotificationToMemory),
  );
  return {
    notifications,
    hasUnreadNotifications: notifications.some(({ isRead }) => !isRead),
    purgeExpiredNotifications,
    clearAllNotifications,
    setNotificationAsRead,
    setNotificationAsProcessed,
  };
}

/** The same list as before while it holds the same items, for effects that depend on it. */
function useStableList<Item>(list: readonly Item[]): readonly Item[] {
  const [kept, setKept] = useState(list);
  const isSame = kept.length === list.length && kept.every((item, index) => item === list[index]);
  if (!isSame) setKept(list);
  return isSame ? kept : list;
}
