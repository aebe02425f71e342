import { AccessibilityInfo, type HostInstance } from 'react-native';

export interface ScreenReader {
  isOn(): Promise<boolean>;
  announce(text: string): void;
  /** Continues reading at this view, as it stands behind a reference. */
  focusOn(view: HostInstance): void;
}

export const screenReader: ScreenReader = {
  isOn: () => AccessibilityInfo.isScreenReaderEnabled(),
  announce: text => AccessibilityInfo.announceForAccessibility(text),
  focusOn: view => AccessibilityInfo.sendAccessibilityEvent(view, 'focus'),
};
