import { type RefObject, useEffect, useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';

export function useFocusWhenReachable(frame: RefObject<View | null>, isReachable: boolean) {
  useEffect(() => {
    const view = frame.current;
    if (!isReachable || !(view instanceof HTMLElement)) return;
    if (!view.contains(document.activeElement)) view.focus({ preventScroll: true });
  }, [frame, isReachable]);
}

export function useRestoreFocus(isCovered: boolean) {
  const before = useRef<Element | null>(null);

  // Read this before the page paints, because the browser then takes the focus away from inert views.
  useLayoutEffect(() => {
    if (isCovered) before.current = document.activeElement;
  }, [isCovered]);

  useEffect(() => {
    if (isCovered) return;
    if (before.current instanceof HTMLElement) before.current.focus({ preventScroll: true });
    before.current = null;
  }, [isCovered]);
}
