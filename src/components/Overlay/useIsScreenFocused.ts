import { NavigationContext } from '@react-navigation/native';
import { use, useCallback, useSyncExternalStore } from 'react';

/** Also true outside any screen, for overlays that belong to the whole app. */
export function useIsScreenFocused(): boolean {
  const navigation = use(NavigationContext);
  const subscribe = useCallback(
    (listener: () => void) => {
      const unsubscribes = [
        navigation?.addListener('focus', listener),
        navigation?.addListener('blur', listener),
      ];
      return () => unsubscribes.forEach(unsubscribe => unsubscribe?.());
    },
    [navigation],
  );
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);
}
