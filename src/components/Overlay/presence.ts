import { createContext, type RefObject, use, useEffect } from 'react';
import type { HostInstance } from 'react-native';
import { makeMutable, type SharedValue } from 'react-native-reanimated';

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

/** The screen reader goes on at this view whenever the overlay comes, or comes back, to the front. */
export function useReadFirst(view: RefObject<HostInstance | null>) {
  const { isReachable } = use(OverlayContext);
  useEffect(() => {
    if (isReachable && view.current) screenReader.focusOn(view.current);
  }, [view, isReachable]);
}
