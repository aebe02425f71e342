/*
 * Drives the notifications page: it splits the notifications into unread and read, and opens the
 * target of a pressed one. The list comes from `useNotifications`; this hook keeps no copy and
 * requests changes through the domain functions. Failures while purging, marking or clearing are
 * just logged, whereas a failure to open a target reaches the user as a dialog or an error.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { useRunWithLoading } from '@/components';
import { logPageOpened, useEffectOnce, useError } from '@/domain/common';
import {
  clearAllNotifications,
  leadsToTrip,
  openNotificationTarget,
  purgeExpiredNotifications,
  setNotificationAsRead,
  TripUnavailable,
  useNotifications,
} from '@/domain/notifications';
import type { Notification } from '@/model/records';
import { NavigationIdentifier } from '@/state';

import { NotificationsModal } from './notificationsModal';

const SCREEN = NavigationIdentifier.NotificationsScreen;

export function useNotificationsScreen() {
  const navigation = useNavigation();
  const { notifications } = useNotifications();
  const [currentModal, setModal] = useState<NotificationsModal | null>(null);
  const { error, onFetchError, logFailure, onErrorClose } = useError(SCREEN);
  // An unavailable trip gets a dialog of its own and is logged here, because it bypasses
  // `onFetchError`, which handles the other failures.
  const runWithLoading = useRunWithLoading(setModal, failure => {
    if (!(failure instanceof TripUnavailable)) return onFetchError(failure);
    logFailure(failure);
    setModal(NotificationsModal.FlightUnavailable);
  });
  useEffectOnce(() => {
    // Counted before the purge starts, so the number can include expired notifications.
    logPageOpened(SCREEN, { AllNotifications: String(notifications.length) });
    purgeExpiredNotifications().catch(logFailure);
  });

  function onNotificationTap(notification: Notification) {
    // Not awaited, so a failure to save the read mark doesn't keep the target from opening.
    if (!notification.isRead) setNotificationAsRead(notification).catch(logFailure);
    if (!leadsToTrip(notification)) return setModal(NotificationsModal.FlightUnavailable);
    // `isFocused` is passed as a function, not as its result, so that it can be asked later
    // whether the user is still on this page.
    const options = { origin: SCREEN, isStillWanted: navigation.isFocused };
    // A notification that is pressed outside the app meanwhile waits until this one has opened its screen.
    void runWithLoading(NotificationsModal.LoadingModal, () =>
      openNotificationTarget(notification, options),
    );
  }

  return {
    unreadNotifications: notifications.filter(({ isRead }) => !isRead),
    readNotifications: notifications.filter(({ isRead }) => isRead),
    hasNotifications: notifications.length > 0,
    onNotificationTap,
    onClearAllPress: () => setModal(NotificationsModal.ClearAllConfirmation),
    onClearAllCTA() {
      clearAllNotifications().catch(logFailure);
      setModal(null);
    },
    currentModal,
    dismissModal: () => setModal(null),
    error,
    onErrorClose,
  };
}
