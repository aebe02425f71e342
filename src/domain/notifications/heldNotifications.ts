import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useSyncExternalStore } from 'react';

import { heldNotifications, holdNotifications } from '@/platform/heldNotifications';

/** Holds back pressed notifications while this screen is in front and shows a message. */
export function useHoldNotifications(isShowingMessage = true): void {
  useFocusEffect(
    useCallback(
      () => (isShowingMessage ? holdNotifications().release : undefined),
      [isShowingMessage],
    ),
  );
}

export const useAreNotificationsHeld = (): boolean =>
  useSyncExternalStore(heldNotifications.subscribe, heldNotifications.areHeld);
