import type { ReactNode } from 'react';
import { FullWindowOverlay } from 'react-native-screens';

interface AboveWindowProps {
  children: ReactNode;
}

/** iOS draws screens that open over others above the whole app, and overlays must stand above those too. */
export const AboveWindow = ({ children }: AboveWindowProps) => (
  <FullWindowOverlay>{children}</FullWindowOverlay>
);
