import { useState } from 'react';

import {
  Cache,
  CacheWriteMode,
  mapCacheNotificationToMemory,
  type StoredObject,
  useCacheQuery,
} from '@/cache';
import type { Notification } from '@/model/records';

/** Some notifications have no text, and only open something when they are pressed. */
export const hasText = ({ title, message }: Notification): boolean =>
  `${title}${message}`.trim() !== '';

export async function purgeExpiredNotifications(): Promise<void> {
  const stored = await Cache.objects('CacheNotification');
  const expired = stored.filter(isObsolete);
  await Cache.write(transaction =>
    expired.forEach(notification => transaction.delete(notification)),
  );
}

/** A notification without text is kept until the app has opened its target. */
const isObsolete = (notification: StoredObject<'CacheNotification'>): boolean =>
  notification.isExpired() || !(hasText(notification) || notification.isPendingAction);

export const clearAllNotifications = () =>
  Cache.write(transaction => transaction.deleteAll('CacheNotification'));

export const setNotificationAsRead = (notification: Notification) =>
  mark(notification, { isRead: true });

/** Call this when the app opens the target of a pressed notification. */
export const setNotificationAsProcessed = (notification: Notification) =>
  mark(notification, { isPendingAction: false });

/**
 * The caller's copy may be outdated. So this changes only the given marks of the stored notification, and does not restore a
 * deleted one.
 */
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

/** Returns the previous list as long as its items are the same, so that effects that depend on it do not run again. */
function useStableList<Item>(list: readonly Item[]): readonly Item[] {
  const [kept, setKept] = useState(list);
  const isSame = kept.length === list.length && kept.every((item, index) => item === list[index]);
  if (!isSame) setKept(list);
  return isSame ? kept : list;
}
