import { type SharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** Runs the value to 1, or in reverse to 0. An animation that another one interrupts never completes. */
export function onAnimationFade(
  value: SharedValue<number>,
  reverse = false,
  duration = 300,
  delay = 0,
  onComplete?: () => void,
) {
  const animation = withTiming(reverse ? 0 : 1, { duration }, isFinished => {
    'worklet';
    if (isFinished && onComplete) scheduleOnRN(onComplete);
  });
  value.set(delay > 0 ? withDelay(delay, animation) : animation);
}

/** Brings what was pushed down back to its place. */
export function onAnimationSlideToTop(value: SharedValue<number>, onComplete?: () => void) {
  onAnimationFade(value, true, 300, 0, onComplete);
}
