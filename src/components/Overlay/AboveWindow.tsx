import type { ReactNode } from 'react';

interface AboveWindowProps {
  children: ReactNode;
  isCoveringApp: boolean;
}

export const AboveWindow = ({ children }: AboveWindowProps) => children;
