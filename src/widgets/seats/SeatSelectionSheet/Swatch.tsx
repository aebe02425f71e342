import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useTheme } from '@/theme';

import { getStyles } from './styles';

interface SwatchProps {
  /** Without a colour, only the symbol is shown. */
  color?: string;
  children?: ReactNode;
}

/** A small version of a seat on the seat map. */
export function Swatch({ color, children }: SwatchProps) {
  const styles = getStyles(useTheme());
  return <View style={[styles.swatch, { backgroundColor: color }]}>{children}</View>;
}
