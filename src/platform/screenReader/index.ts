import { AccessibilityInfo, type HostInstance } from 'react-native';

export interface ScreenReader {
  isOn(): Promise<boolean>;
  announce(text: string): void;
  /** Moves the screen reader to this view, which is the `current` value of a ref. */
  focusOn(view: HostInstance): void;
}

export const screenReader: ScreenReader = {
  isOn: () => AccessibilityInfo.isScreenReaderEnabled(),
  announce: text => AccessibilityInfo.announceForAccessibility(text),
  focusOn: view => AccessibilityInfo.sendAccessibilityEvent(view, 'focus'),
};
