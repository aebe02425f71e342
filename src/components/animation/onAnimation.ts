import { type SharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** Animates the value to 1, or to 0 if `reverse` is set. If another animation interrupts this one, `onComplete` is not called. */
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

/** Animates the value to 0. A view that the value had pushed down slides up to its place. */
export function onAnimationSlideToTop(value: SharedValue<number>, onComplete?: () => void) {
  onAnimationFade(value, true, 300, 0, onComplete);
}
