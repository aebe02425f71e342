import { useEffect } from 'react';
import {
  Easing,
  type SharedValue,
  useReducedMotion,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

/** Goes from 0 to 1 again and again. If the phone asks for less motion, it stays at `stillAt`. */
export function useLoop(roundMs: number, stillAt = 0): SharedValue<number> {
  const isStill = useReducedMotion();
  const round = useSharedValue(isStill ? stillAt : 0);
  useEffect(() => {
    if (isStill) return;
    round.set(withRepeat(withTiming(1, { duration: roundMs, easing: Easing.linear }), -1));
  }, [isStill, round, roundMs]);
  return round;
}
