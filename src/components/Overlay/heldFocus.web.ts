import { type RefObject, useEffect, useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';

export function useHeldFocus(frame: RefObject<View | null>, isHeld: boolean) {
  const before = useRef<Element | null>(null);

  // Read before the page paints: then the browser takes the focus away from what is out of reach.
  useLayoutEffect(() => {
    if (isHeld) before.current ??= document.activeElement;
  }, [isHeld]);

  useEffect(() => {
    const view = frame.current;
    if (!isHeld || !(view instanceof HTMLElement)) return;
    if (!view.contains(document.activeElement)) view.focus({ preventScroll: true });
    return () => {
      const isFocusFree =
        document.activeElement === document.body || view.contains(document.activeElement);
      if (isFocusFree && before.current instanceof HTMLElement) before.current.focus();
    };
  }, [frame, isHeld]);
}
