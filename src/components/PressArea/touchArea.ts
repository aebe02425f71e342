import type { ViewStyle } from 'react-native';

const MINIMUM_TOUCH_SIZE = 44;

/** Enlarges the touch area of a small control to at least 44 by 44 points, without changing the layout around it. */
export function withMinimumTouchArea(width: number, height = width): ViewStyle {
  const horizontal = Math.max(0, (MINIMUM_TOUCH_SIZE - width) / 2);
  const vertical = Math.max(0, (MINIMUM_TOUCH_SIZE - height) / 2);
  return {
    paddingHorizontal: horizontal,
    marginHorizontal: -horizontal,
    paddingVertical: vertical,
    marginVertical: -vertical,
  };
}
