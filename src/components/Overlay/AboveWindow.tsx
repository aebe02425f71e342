import type { ReactNode } from 'react';

interface AboveWindowProps {
  children: ReactNode;
}

export const AboveWindow = ({ children }: AboveWindowProps) => children;
