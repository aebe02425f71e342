import { AccessibilityInfo, type HostInstance } from 'react-native';

export interface ScreenReader {
  isOn(): Promise<boolean>;
  announce(text: string): void;
  /** Moves the screen reader to this view, which is the `current` value of a ref. Does nothing if the view is gone by then. */
  focusOn(view: HostInstance): void;
}

/**
 * A phone creates a view a moment after React has rendered it, and an opening overlay is transparent or outside the window at
 * first. Until the view can be seen, the screen reader cannot move there.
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
