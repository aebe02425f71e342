import { createContext, type RefObject, use, useEffect } from 'react';
import type { HostInstance, LayoutChangeEvent } from 'react-native';
import {
  makeMutable,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';

import { screenReader } from '@/platform/screenReader';

interface OverlayState {
  presence: SharedValue<number>;
  isReachable: boolean;
}

export const OverlayContext = createContext<OverlayState>({
  presence: makeMutable(1),
  isReachable: true,
});

/** Goes from 0 to 1 as the overlay opens, and back to 0 as it closes. For animated styles. */
export const usePresence = () => use(OverlayContext).presence;

/** The style of a view that fades in as the overlay opens, and out as it closes. */
export function useFade() {
  const presence = usePresence();
  return useAnimatedStyle(() => ({ opacity: presence.get() }));
}

/** For a panel at the bottom edge, which slides up as the overlay opens, and down as it closes. */
export function useSlideUp(expectedHeight: number) {
  const presence = usePresence();
  const height = useSharedValue(expectedHeight);
  const slide = useAnimatedStyle(() => ({
    // The spring overshoots a little. Without the limit, a gap would open below the panel.
    transform: [{ translateY: Math.max(0, 1 - presence.get()) * height.get() }],
  }));
  const onLayout = (event: LayoutChangeEvent) => height.set(event.nativeEvent.layout.height);
  return { slide, onLayout };
}

/** Moves the screen reader to this view each time that the overlay comes to the front. */
export function useScreenReaderFocus(view: RefObject<HostInstance | null>) {
  const { isReachable } = use(OverlayContext);
  useEffect(() => {
    if (isReachable && view.current) screenReader.focusOn(view.current);
  }, [view, isReachable]);
}
