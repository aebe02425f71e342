/*
 * Builds the styles of the account page and its option rows from the theme; `rowTexts` takes the
 * width that the chevron leaves free, so long texts wrap instead of pushing it out of the row.
 */
import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    options: { paddingHorizontal: 20, borderRadius: 10, backgroundColor: ColorPalette.white },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.lg,
      paddingVertical: spacing.xl,
    },
    separated: { borderBottomWidth: 0.5, borderBottomColor: ColorPalette.darkBlue100 },
    rowTexts: { flex: 1, gap: spacing.xs },
    rowTitle: { ...typography.paragraphBodyRegularMedium, color: colors.text },

    text: { ...typography.paragraphBodySmallRegular, color: colors.text },
    link: { ...typography.paragraphBodySmallBold, color: ColorPalette.lightBlue700 },
  }),
);
