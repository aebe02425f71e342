import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StatusBar } from 'react-native';

import type { AppBarMode } from './icons';

/**
 * Changes each time that the screen gets the focus, so that its status bar is mounted again. The phone shows the status bar that
 * was mounted last.
 */
export function useStatusBarKey(): number {
  const [focusCount, setFocusCount] = useState(0);
  useFocusEffect(useCallback(() => setFocusCount(count => count + 1), []));
  return focusCount;
}

export function ScreenStatusBar({ mode }: { mode?: AppBarMode }) {
  return <StatusBar barStyle={mode && (mode === 'light' ? 'dark-content' : 'light-content')} />;
}
