import { createContext, type ReactNode, use, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  makeMutable,
  type SharedValue,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';

import { backKey } from '@/platform/backKey';

import { useHeldFocus } from './heldFocus';
import { LEAVING_MS } from './layer';
import { OUT_OF_REACH } from './outOfReach';

const PresenceContext = createContext<SharedValue<number>>(makeMutable(1));

/** From 0 to 1 while the overlay comes, and back while it leaves: for the styles in which its parts move. */
export const usePresence = () => use(PresenceContext);

interface OverlayFrameProps {
  children: ReactNode;
  isBusy: boolean;
  isCovered: boolean;
  isLeaving: boolean;
  /** False while another overlay stands above this one. */
  isReachable: boolean;
}

export function OverlayFrame(props: OverlayFrameProps) {
  const { children, isBusy, isCovered, isLeaving, isReachable } = props;
  const isShown = !isCovered && !isLeaving;

  const presence = useSharedValue(0);
  useEffect(() => {
    presence.set(
      isLeaving
        ? withTiming(0, { duration: LEAVING_MS })
        : withSpring(1, { damping: 18, stiffness: 100, mass: 1 }),
    );
  }, [presence, isLeaving]);

  useEffect(() => (isBusy && isShown ? backKey.hold() : undefined), [isBusy, isShown]);

  const frame = useRef<View>(null);
  useHeldFocus(frame, isShown && isReachable);

  return (
    <View
      ref={frame}
      style={[styles.frame, isCovered && styles.covered]}
      pointerEvents={isShown ? 'auto' : 'none'}
      tabIndex={-1}
      accessibilityViewIsModal
      {...(isShown && isReachable ? undefined : OUT_OF_REACH)}
    >
      <PresenceContext value={presence}>{children}</PresenceContext>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { ...StyleSheet.absoluteFill, outlineWidth: 0 },
  covered: { display: 'none' },
});
