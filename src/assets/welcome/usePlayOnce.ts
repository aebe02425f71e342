import { useEffect, useEffectEvent } from 'react';
import {
  Easing,
  type SharedValue,
  useReducedMotion,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

const STILL_MS = 1500;

interface PlayOnceOptions {
  durationMs: number;
  /** The moment that is shown if the phone asks for less motion. */
  stillAt: number;
  onEnd?: () => void;
}

/** Goes from 0 to 1 once, and then calls `onEnd`. A timer calls it, because the animation stops while no frames are drawn. */
export function usePlayOnce({ durationMs, stillAt, onEnd }: PlayOnceOptions): SharedValue<number> {
  const isStill = useReducedMotion();
  const progress = useSharedValue(isStill ? stillAt : 0);
  const end = useEffectEvent(() => onEnd?.());

  useEffect(() => {
    if (!isStill) progress.set(withTiming(1, { duration: durationMs, easing: Easing.linear }));
    const timer = setTimeout(() => end(), isStill ? STILL_MS : durationMs);
    return () => clearTimeout(timer);
  }, [durationMs, isStill, progress]);

  return progress;
}
