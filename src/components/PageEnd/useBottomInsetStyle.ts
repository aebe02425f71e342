import type { ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface Paddings {
  padding?: number;
  paddingVertical?: number;
  paddingBottom?: number;
}

/**
 * The content's style for a page that scrolls down to the edge of the screen, where the phone's own buttons lie over
 * it: its end comes out above them. A margin would not do, since phones scroll only to the end of the padding.
 */
export function useBottomInsetStyle(content: ViewStyle & Paddings = {}): ViewStyle {
  const { bottom } = useSafeAreaInsets();
  const { padding = 0, paddingVertical = padding, paddingBottom = paddingVertical } = content;
  return { ...content, paddingBottom: paddingBottom + bottom };
}
