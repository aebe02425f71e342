import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { useWrite } from '@/components';
import { logOpening, useEffectOnce, useError } from '@/hooks/common';
import {
  clearAllNotifications,
  followNotification,
  leadsToTrip,
  purgeExpiredNotifications,
  setNotificationAsRead,
  TripNotReached,
  useNotifications,
} from '@/hooks/notifications';
import type { Notification } from '@/model/records';
import { NavigationIdentifier } from '@/state';

import { NotificationsModal } from './notificationsModal';

const SCREEN = NavigationIdentifier.NotificationsScreen;

export function useNotificationsScreen() {
  const navigation = useNavigation();
  const { notifications } = useNotifications();
  const [currentModal, setModal] = useState<NotificationsModal | null>(null);
  const { error, onFetchError, logFailure, onErrorClose } = useError(SCREEN);
  const write = useWrite(setModal, failure => {
    if (!(failure instanceof TripNotReached)) return onFetchError(failure);
    logFailure(failure);
    setModal(NotificationsModal.FlightUnavailable);
  });
  useEffectOnce(() => {
    logOpening(SCREEN, { AllNotifications: String(notifications.length) });
    purgeExpiredNotifications().catch(logFailure);
  });

  function onNotificationTap(notification: Notification) {
    if (!notification.isRead) setNotificationAsRead(notification).catch(logFailure);
    if (!leadsToTrip(notification)) return setModal(NotificationsModal.FlightUnavailable);
    const manner = { origin: SCREEN, isStillWanted: navigation.isFocused };
    // One that is pressed outside the app meanwhile leads on from where this one has led.
    void write(NotificationsModal.LoadingModal, () => followNotification(notification, manner));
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
