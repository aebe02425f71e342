import { useEffect, useRef, useState } from 'react';

import {
  openNotificationTarget,
  setNotificationAsProcessed,
  TripUnavailable,
  useAreNotificationsHeld,
  useNotifications,
} from '@/domain/notifications';
import { type ApiError, convertToApiError } from '@/model/errors';
import { networkState } from '@/platform/networkState';
import { createQueue } from '@/platform/queue';
import { convertErrorToLoggerEvent, logger } from '@/services/logger';
import { navigationContainer, NavigationIdentifier } from '@/state';

import { isScreenUsableOffline, leaveForHome } from './useOfflineRedirect';

export enum NotificationModals {
  Loading = 0,
  FlightUnavailable = 1,
  ChangesLost = 2,
  Offline = 3,
}

const enqueue = createQueue();

/** Opens the targets of pressed notifications, one after the other. */
export function useNotificationRouter() {
  const { notifications } = useNotifications();
  const areTabsShown = useAreTabsShown();
  const areHeld = useAreNotificationsHeld();
  const [currentModal, setCurrentModal] = useState<NotificationModals | null>(null);
  const [error, setError] = useState<ApiError>();

  const pressed = notifications.find(({ isPendingAction }) => isPendingAction);
  // Presses that are already handled, but still marked as pending on the phone.
  const handledPresses = useRef(new Set<string>());
  useEffect(() => {
    if (!pressed || !areTabsShown || areHeld || handledPresses.current.has(pressed.id)) return;
    handledPresses.current.add(pressed.id);
    void enqueue(async () => {
      setError(undefined);
      setCurrentModal(NotificationModals.Loading);
      // If the phone's storage is full, the press stays marked as pending. It then stays in `handledPresses`, so that it is not
      // handled again.
      await setNotificationAsProcessed(pressed).then(
        () => handledPresses.current.delete(pressed.id),
        logError,
      );

      try {
        const losesChanges = await openNotificationTarget(pressed);
        setCurrentModal(losesChanges ? NotificationModals.ChangesLost : null);
      } catch (failure) {
        logError(failure);
        if (failure instanceof TripUnavailable) {
          setCurrentModal(NotificationModals.FlightUnavailable);
        } else if ((await networkState.isOnline()) === false) {
          // On screens that need a network, `useOfflineRedirect` already shows the offline message.
          setCurrentModal(isScreenUsableOffline() ? NotificationModals.Offline : null);
        } else {
          setCurrentModal(null);
          setError(convertToApiError(failure));
        }
      }
    });
  }, [pressed, areTabsShown, areHeld]);

  return {
    currentModal,
    error,
    handleModalClose: () => setCurrentModal(null),
    onOfflineModalCTATap() {
      setCurrentModal(null);
      leaveForHome();
    },
    onErrorClose: () => setError(undefined),
  };
}

const logError = (error: unknown) =>
  logger.log(convertErrorToLoggerEvent('NotificationRouter', error));

function useAreTabsShown(): boolean {
  const [areShown, setAreShown] = useState(false);
  useEffect(
    () =>
      navigationContainer.addListener('state', () => {
        const routes = navigationContainer.getRootState()?.routes ?? [];
        setAreShown(routes.some(({ name }) => name === NavigationIdentifier.BottomTabs));
      }),
    [],
  );
  return areShown;
}
