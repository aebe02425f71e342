import { useEffect, useRef, useState } from 'react';

import {
  followNotification,
  setNotificationAsProcessed,
  TripNotReached,
  useAreNotificationsHeld,
  useNotifications,
} from '@/hooks/notifications';
import { type ApiError, describeFailure } from '@/model/errors';
import { networkState } from '@/platform/networkState';
import { createQueue } from '@/platform/queue';
import { convertErrorToLoggerEvent, logger } from '@/services/logger';
import { navigationContainer, NavigationIdentifier } from '@/state';

import { leaveForHome, worksOffline } from './useOfflineRedirect';

export enum NotificationModals {
  Loading = 0,
  FlightUnavailable = 1,
  ChangesLost = 2,
  Offline = 3,
}

const inTurn = createQueue();

/** Follows the pressed notifications, one after the other. */
export function useNotificationRouter() {
  const { notifications } = useNotifications();
  const areTabsShown = useAreTabsShown();
  const areHeld = useAreNotificationsHeld();
  const [currentModal, setCurrentModal] = useState<NotificationModals | null>(null);
  const [error, setError] = useState<ApiError>();

  const pressed = notifications.find(({ isPendingAction }) => isPendingAction);
  // Until the store has noted that a press is taken, it still reads as waiting.
  const taken = useRef(new Set<string>());
  useEffect(() => {
    if (!pressed || !areTabsShown || areHeld || taken.current.has(pressed.id)) return;
    taken.current.add(pressed.id);
    void inTurn(async () => {
      setError(undefined);
      setCurrentModal(NotificationModals.Loading);
      // On a full phone it goes on reading as waiting, and must not be followed again.
      await setNotificationAsProcessed(pressed).then(
        () => taken.current.delete(pressed.id),
        report,
      );

      try {
        const losesChanges = await followNotification(pressed);
        setCurrentModal(losesChanges ? NotificationModals.ChangesLost : null);
      } catch (failure) {
        report(failure);
        if (failure instanceof TripNotReached) {
          setCurrentModal(NotificationModals.FlightUnavailable);
        } else if ((await networkState.isOnline()) === false) {
          // Elsewhere the app itself says so.
          setCurrentModal(worksOffline() ? NotificationModals.Offline : null);
        } else {
          setCurrentModal(null);
          setError(describeFailure(failure));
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

const report = (error: unknown) =>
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
