import { type ReactNode, useEffect } from 'react';
import { FullWindowOverlay } from 'react-native-screens';

import { overlayState } from '@/platform/overlayState';

interface AboveWindowProps {
  children: ReactNode;
  /** Makes VoiceOver read nothing but the overlays. False while all of them are hidden or closing. */
  isCoveringApp: boolean;
}

/** iOS draws modal screens above the root view of the app. This keeps the overlays above those screens, too. */
export function AboveWindow({ children, isCoveringApp }: AboveWindowProps) {
  useEffect(() => {
    overlayState.isCoveringApp = isCoveringApp;
    return () => {
      overlayState.isCoveringApp = false;
    };
  }, [isCoveringApp]);
  return (
    <FullWindowOverlay unstable_accessibilityContainerViewIsModal={isCoveringApp}>
      {children}
    </FullWindowOverlay>
  );
}
