import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useSyncExternalStore } from 'react';

import { heldNotifications, holdNotifications } from '@/platform/heldNotifications';

/** For a screen that has something to tell, as long as it is in front. */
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
