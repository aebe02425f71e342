import type { ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface Paddings {
  padding?: number;
  paddingVertical?: number;
  paddingBottom?: number;
}

/**
 * The content's style for a page that scrolls down to the edge of the screen. It adds padding, so that the end of the page can be
 * scrolled above the phone's own buttons. A margin would not work, because phones only scroll to the end of the padding.
 */
export function useBottomInsetStyle(content: ViewStyle & Paddings = {}): ViewStyle {
  const { bottom } = useSafeAreaInsets();
  const { padding = 0, paddingVertical = padding, paddingBottom = paddingVertical } = content;
  return { ...content, paddingBottom: paddingBottom + bottom };
}
