import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { INERT_PROPS, useRestoreFocus } from '@/components';

interface ScreenLayerProps {
  children: ReactNode;
  /** Whoever comes back by keyboard goes on where they left. */
  keepsFocus?: boolean;
}

/** A screen behind another one, such as the menu, or in another tab can be neither focused nor read. */
export function ScreenLayer({ children, keepsFocus = false }: ScreenLayerProps) {
  const isFocused = useIsFocused();
  useRestoreFocus(keepsFocus && !isFocused);
  return (
    <View style={styles.layer} {...(!isFocused && INERT_PROPS)}>
      {children}
      {isFocused && <SecondTapBlocker />}
    </View>
  );
}

const SECOND_TAP_MS = 300;

/** Takes the second of two quick taps from a page that has just come to the front: it was meant for the one before. */
function SecondTapBlocker() {
  const [isExpected, setIsExpected] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsExpected(false), SECOND_TAP_MS);
    return () => clearTimeout(timer);
  }, []);
  return isExpected && <View style={StyleSheet.absoluteFill} />;
}

const styles = StyleSheet.create({ layer: { flex: 1 } });
