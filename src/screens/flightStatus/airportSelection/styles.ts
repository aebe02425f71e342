/*
 * Styles the airport selection as a card of white rows on the page's background. The rounding is
 * split into `first` and `last`, so rows in between stay square and join up. Search field and list
 * share the same side padding, which keeps their edges in line.
 */
import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

const CORNER_RADIUS = 10;

export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.background },
    search: { paddingVertical: spacing.lg, paddingHorizontal: 20 },
    list: { paddingBottom: spacing.xl, paddingHorizontal: 20 },
    row: {
      minHeight: 48,
      justifyContent: 'center',
      paddingVertical: spacing.lg,
      paddingHorizontal: spacing.xl,
      backgroundColor: ColorPalette.white,
    },
    first: { borderTopLeftRadius: CORNER_RADIUS, borderTopRightRadius: CORNER_RADIUS },
    last: { borderBottomLeftRadius: CORNER_RADIUS, borderBottomRightRadius: CORNER_RADIUS },
    separator: { height: 1, backgroundColor: ColorPalette.darkBlue50 },
    airport: { ...typography.paragraphBodyRegularRegular, color: colors.text },
  }),
);
