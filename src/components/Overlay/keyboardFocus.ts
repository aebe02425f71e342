import { type RefObject, useEffect, useRef } from 'react';
import type { View } from 'react-native';

import { lastPress } from '@/platform/lastPress';
import { screenReader } from '@/platform/screenReader';

/** In the browser, the keyboard's focus goes into the overlay that has come to the front. */
export function useFocusWhenReachable(_frame: RefObject<View | null>, _isReachable: boolean) {}

/**
 * Once nothing covers the page any more, the focus is back where it was. A phone does not tell where its screen reader is:
 * most likely it was at what had been pressed.
 */
export function useRestoreFocus(isCovered: boolean) {
  const pressBefore = useRef<typeof lastPress.current>(undefined);
  useEffect(() => {
    if (isCovered) {
      pressBefore.current = lastPress.current;
      return;
    }
    const { control, navigation } = pressBefore.current ?? {};
    // Unless that is gone, or the press has led on to another screen.
    if (control?.isConnected && navigation?.isFocused() !== false) screenReader.focusOn(control);
  }, [isCovered]);
}
