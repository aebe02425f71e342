import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useSyncExternalStore } from 'react';

import { heldNotifications, holdNotifications } from '@/platform/heldNotifications';

/** For a screen that has something to tell, as long as it is in front. */
export function useHeldNotifications(hasToTell = true): void {
  useFocusEffect(
    useCallback(() => (hasToTell ? holdNotifications().release : undefined), [hasToTell]),
  );
}

export const useAreNotificationsHeld = (): boolean =>
  useSyncExternalStore(heldNotifications.subscribe, heldNotifications.areHeld);
