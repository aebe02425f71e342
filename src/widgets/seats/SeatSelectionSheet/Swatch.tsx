import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useTheme } from '@/theme';

import { getStyles } from './styles';

interface SwatchProps {
  /** Without one, only the sign shows. */
  color?: string;
  children?: ReactNode;
}

/** A seat of the map, smaller. */
export function Swatch({ color, children }: SwatchProps) {
  const styles = getStyles(useTheme());
  return <View style={[styles.swatch, { backgroundColor: color }]}>{children}</View>;
}
