/*
 * Draws a hairline, half a point high, between two passenger rows.
 */
import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette } from '@/theme';

export const getStyles = buildOnce(() =>
  StyleSheet.create({ divider: { height: 0.5, backgroundColor: ColorPalette.darkBlue100 } }),
);
