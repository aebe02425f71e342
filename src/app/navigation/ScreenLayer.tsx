import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { OUT_OF_REACH, useReturnedFocus } from '@/components';

interface ScreenLayerProps {
  children: ReactNode;
  /** Whoever comes back by keyboard goes on where they left. */
  keepsFocus?: boolean;
}

/** A screen behind another one, such as the menu, or in another tab can be neither focused nor read. */
export function ScreenLayer({ children, keepsFocus = false }: ScreenLayerProps) {
  const isFocused = useIsFocused();
  useReturnedFocus(keepsFocus && !isFocused);
  return (
    <View style={styles.layer} {...(!isFocused && OUT_OF_REACH)}>
      {children}
      {isFocused && <SecondTap />}
    </View>
  );
}

const SECOND_TAP_MS = 300;

/** Takes the second of two quick taps from a page that has just come to the front: it was meant for the one before. */
function SecondTap() {
  const [isExpected, setIsExpected] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsExpected(false), SECOND_TAP_MS);
    return () => clearTimeout(timer);
  }, []);
  return isExpected && <View style={StyleSheet.absoluteFill} />;
}

const styles = StyleSheet.create({ layer: { flex: 1 } });
