import { AccessibilityInfo, type HostInstance } from 'react-native';

export interface ScreenReader {
  isOn(): Promise<boolean>;
  announce(text: string): void;
  /** Moves the screen reader to this view, which is the `current` value of a ref. Does nothing if the view is gone by then. */
  focusOn(view: HostInstance): void;
}

/**
 * Phones create the views that React has just rendered a moment later, and an overlay that opens is transparent or outside the
 * window at first. Until then, screen readers cannot move there.
 */
const UNTIL_VISIBLE_MS = 100;

export const screenReader: ScreenReader = {
  isOn: () => AccessibilityInfo.isScreenReaderEnabled(),
  announce(text) {
    // Waits as long as `focusOn`, because an earlier call of `focusOn` would interrupt the announcement.
    setTimeout(() => AccessibilityInfo.announceForAccessibility(text), UNTIL_VISIBLE_MS);
  },
  focusOn(view) {
    setTimeout(() => {
      if (view.isConnected) AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
    }, UNTIL_VISIBLE_MS);
  },
};
