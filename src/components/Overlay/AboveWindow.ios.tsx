import type { ReactNode } from 'react';
import { FullWindowOverlay } from 'react-native-screens';

interface AboveWindowProps {
  children: ReactNode;
  /** Makes VoiceOver read nothing but the overlays. False while all of them are hidden or closing. */
  isCoveringApp: boolean;
}

/** iOS draws modal screens above the root view of the app. This keeps the overlays above those screens, too. */
export const AboveWindow = ({ children, isCoveringApp }: AboveWindowProps) => (
  <FullWindowOverlay unstable_accessibilityContainerViewIsModal={isCoveringApp}>
    {children}
  </FullWindowOverlay>
);
