import { type RefObject, useEffect, useRef } from 'react';
import type { View } from 'react-native';

import { lastPress } from '@/platform/lastPress';
import { screenReader } from '@/platform/screenReader';

/** In browsers, this moves the keyboard focus into an overlay that comes to the front. Phones do not need it. */
export function useFocusWhenReachable(_frame: RefObject<View | null>, _isReachable: boolean) {}

/**
 * When the page is no longer covered by an overlay or another screen, this moves the screen reader back to where it was before.
 * Phones do not report its position, so this uses the control that was pressed last before the page was covered.
 */
export function useRestoreFocus(isCovered: boolean) {
  const pressBefore = useRef<typeof lastPress.current>(undefined);
  useEffect(() => {
    if (isCovered) {
      pressBefore.current = lastPress.current;
      return;
    }
    const { control, navigation } = pressBefore.current ?? {};
    // If the press has opened another screen, leave the screen reader there.
    if (control && navigation?.isFocused() !== false) screenReader.focusOn(control);
  }, [isCovered]);
}
