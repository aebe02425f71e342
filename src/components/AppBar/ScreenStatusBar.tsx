import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { ClockColour } from './ClockColour';
import type { AppBarMode } from './icons';

/**
 * Changes each time that the screen gets the focus, so that its status bar is mounted again. Android shows the status bar that
 * was mounted last.
 */
export function useStatusBarKey(): number {
  const [focusCount, setFocusCount] = useState(0);
  useFocusEffect(useCallback(() => setFocusCount(count => count + 1), []));
  return focusCount;
}

/** Sets the colour of the clock and icons in the phone's status bar while the screen is in front. Without `mode`, it sets none. */
export function ScreenStatusBar({ mode }: { mode?: AppBarMode }) {
  const isInFront = useIsFocused();
  const barStyle = mode === 'light' ? 'dark-content' : 'light-content';
  return <ClockColour barStyle={mode && isInFront ? barStyle : undefined} />;
}
