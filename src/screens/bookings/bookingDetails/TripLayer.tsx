import { type ReactNode, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { inertProps } from '@/components';

interface TripLayerProps {
  isInFront: boolean;
  children: ReactNode;
}

const FADING_MS = 300;

/** The content of one trip. While the other trip is selected, this content lies behind it, and can be neither seen nor pressed. */
export function TripLayer({ isInFront, children }: TripLayerProps) {
  const opacity = useSharedValue(Number(isInFront));
  useEffect(
    () => opacity.set(withTiming(Number(isInFront), { duration: FADING_MS })),
    [opacity, isInFront],
  );
  const fading = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return (
    <Animated.View
      {...inertProps(!isInFront)}
      style={[isInFront ? styles.front : styles.back, fading]}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  front: { zIndex: 1 },
  // Absolute, so that only the trip in front decides how long the page is.
  back: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' },
});
