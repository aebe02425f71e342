import type { ReactNode } from 'react';
import { FullWindowOverlay } from 'react-native-screens';

interface AboveWindowProps {
  children: ReactNode;
  /** VoiceOver reads nothing else then. What waits behind another screen leaves the app to it. */
  isCoveringApp: boolean;
}

/** iOS draws screens that open over others above the whole app, and overlays must stand above those too. */
export const AboveWindow = ({ children, isCoveringApp }: AboveWindowProps) => (
  <FullWindowOverlay unstable_accessibilityContainerViewIsModal={isCoveringApp}>
    {children}
  </FullWindowOverlay>
);
