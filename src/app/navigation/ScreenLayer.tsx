import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { inertProps, useRestoreFocus } from '@/components';

interface ScreenLayerProps {
  children: ReactNode;
  /** Restores the focus when the traveller comes back to the screen. */
  keepsFocus?: boolean;
}

/**
 * Keeps the keyboard and the screen reader out of a screen that is not in front, for example under the menu or in another tab.
 */
export function ScreenLayer({ children, keepsFocus = false }: ScreenLayerProps) {
  const isFocused = useIsFocused();
  useRestoreFocus(keepsFocus && !isFocused);
  return (
    <View style={styles.layer} {...inertProps(!isFocused)}>
      {children}
      {isFocused && <SecondTapBlocker />}
    </View>
  );
}

const SECOND_TAP_MS = 300;

/** Blocks taps on a screen that has just come to the front. The second of two quick taps was meant for the screen before it. */
function SecondTapBlocker() {
  const [isExpected, setIsExpected] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsExpected(false), SECOND_TAP_MS);
    return () => clearTimeout(timer);
  }, []);
  return isExpected && <View collapsable={false} style={StyleSheet.absoluteFill} />;
}

const styles = StyleSheet.create({ layer: { flex: 1 } });
