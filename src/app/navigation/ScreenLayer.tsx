import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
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
    </View>
  );
}

const styles = StyleSheet.create({ layer: { flex: 1 } });
