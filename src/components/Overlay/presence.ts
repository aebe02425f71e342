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

/** From 0 to 1 while the overlay comes, and back while it leaves: for the styles in which its parts move. */
export const usePresence = () => use(OverlayContext).presence;

/** For a view that fades in as the overlay comes and out as it leaves. */
export function useFade() {
  const presence = usePresence();
  return useAnimatedStyle(() => ({ opacity: presence.get() }));
}

/** For a panel at the bottom edge, which slides up as the overlay comes and down as it leaves. */
export function useSlideUp(expectedHeight: number) {
  const presence = usePresence();
  const height = useSharedValue(expectedHeight);
  const slide = useAnimatedStyle(() => ({
    // The spring goes a little too far, where the screen would show under the panel.
    transform: [{ translateY: Math.max(0, 1 - presence.get()) * height.get() }],
  }));
  const onLayout = (event: LayoutChangeEvent) => height.set(event.nativeEvent.layout.height);
  return { slide, onLayout };
}

/** The screen reader goes on at this view whenever the overlay comes, or comes back, to the front. */
export function useScreenReaderFocus(view: RefObject<HostInstance | null>) {
  const { isReachable } = use(OverlayContext);
  useEffect(() => {
    if (isReachable && view.current) screenReader.focusOn(view.current);
  }, [view, isReachable]);
}
