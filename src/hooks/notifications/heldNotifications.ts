import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useSyncExternalStore } from 'react';

import { createListeners } from '@/platform/listeners';

const listeners = createListeners<void>();
let holders = 0;

/** Pressed notices wait until `release` is called: leaving now would hide what the traveller has to know. */
export function holdNotifications(): { release: () => void } {
  change(1);
  let isHolding = true;
  return {
    release() {
      if (isHolding) change(-1);
      isHolding = false;
    },
  };
}

const TIME_TO_TELL_MS = 200;

/** The same while work is under way, and a moment longer: its screen may then have an outcome to tell. */
export async function holdNotificationsDuring<Result>(
  work: () => Promise<Result>,
): Promise<Result> {
  const held = holdNotifications();
  try {
    return await work();
  } finally {
    setTimeout(held.release, TIME_TO_TELL_MS);
  }
}

/** For a screen that has something to tell, as long as it is in front. */
export function useHeldNotifications(hasToTell = true): void {
  useFocusEffect(
    useCallback(() => (hasToTell ? holdNotifications().release : undefined), [hasToTell]),
  );
}

function change(by: number) {
  holders += by;
  listeners.tell();
}

export const useAreNotificationsHeld = (): boolean =>
  useSyncExternalStore(listeners.add, () => holders > 0);
