import { useEffect } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

interface LoadingTextProps {
  style?: StyleProp<TextStyle>;
  children: string;
}

/** Pulses to show that a task is running. It stays still if the phone asks for less motion. */
export function LoadingText({ style, children }: LoadingTextProps) {
  const isStill = useReducedMotion();
  const opacity = useSharedValue(1);
  useEffect(() => {
    if (!isStill) opacity.set(withRepeat(withTiming(0.6, { duration: 900 }), -1, true));
  }, [isStill, opacity]);
  const breath = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return <Animated.Text style={[style, breath]}>{children}</Animated.Text>;
}
