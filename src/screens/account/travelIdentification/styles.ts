/*
 * Builds the line between the passport's fields and the traveller numbers.
 */
import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette } from '@/theme';

/**
 * `hairlineWidth` is the thinnest line that the device can draw.
 */
export const getStyles = buildOnce(() =>
  StyleSheet.create({
    separator: { height: StyleSheet.hairlineWidth, backgroundColor: ColorPalette.darkBlue100 },
  }),
);
