import type { ViewStyle } from 'react-native';

const FINGERTIP = 44;

/** Lets a small control be pressed on 44 by 44 points, though it takes no more room than it shows. */
export function withFingertipArea(width: number, height = width): ViewStyle {
  const horizontal = Math.max(0, (FINGERTIP - width) / 2);
  const vertical = Math.max(0, (FINGERTIP - height) / 2);
  return {
    paddingHorizontal: horizontal,
    marginHorizontal: -horizontal,
    paddingVertical: vertical,
    marginVertical: -vertical,
  };
}
