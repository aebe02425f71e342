import { useEffect, useRef, useState } from 'react';

import {
  followNotification,
  setNotificationAsProcessed,
  TripNotReached,
  useAreNotificationsHeld,
  useNotifications,
} from '@/hooks/notifications';
import { type ApiError, createError, getDefaultError } from '@/model/errors';
import type { Notification } from '@/model/records';
import { createQueue } from '@/platform/queue';
import { convertErrorToLoggerEvent, logger } from '@/services/logger';
import { navigationContainer, NavigationIdentifier } from '@/state';

export enum NotificationModals {
  Loading = 0,
  FlightUnavailable = 1,
  ChangesLost = 2,
}

const inTurn = createQueue();

/** What there is to say after a press: that it leads nowhere, or what it has cost. */
type News = TripNotReached['reason'] | 'changesLost';

const MODALS: Partial<Record<News, NotificationModals>> = {
  gone: NotificationModals.FlightUnavailable,
  changesLost: NotificationModals.ChangesLost,
};

const ERRORS: Partial<Record<News, ApiError>> = {
  unanswered: getDefaultError(),
  cancelled: createError({
    title: 'checkIn.cancelledBooking.modal.title',
    message: 'checkIn.cancelledBooking.modal.body',
  }),
};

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
      setCurrentModal(NotificationModals.Loading);
      await setNotificationAsProcessed(pressed).catch(report);
      taken.current.delete(pressed.id);

      const news = await follow(pressed);
      setCurrentModal((news && MODALS[news]) ?? null);
      setError(news && ERRORS[news]);
    });
  }, [pressed, areTabsShown, areHeld]);

  return {
    currentModal,
    error,
    handleModalClose: () => setCurrentModal(null),
    onErrorClose: () => setError(undefined),
  };
}

/** Goes where the notification leads. */
async function follow(notification: Notification): Promise<News | undefined> {
  try {
    return (await followNotification(notification)) ? 'changesLost' : undefined;
  } catch (error) {
    report(error);
    return error instanceof TripNotReached ? error.reason : 'gone';
  }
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
