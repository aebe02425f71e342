/*
 * Holds the styles of both the banner and the sheet. The mark has a width but no height, because
 * in a row it stretches to the height of the text beside it. `strong` sets no colour, since it is
 * used for text nested in `text`, which passes its colour on; `sheetStrong` stands alone and needs
 * its own.
 */
import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) => {
  // Spread after the typography, so that this colour wins over one set there.
  const text = { color: colors.text };
  return StyleSheet.create({
    banner: {
      flexDirection: 'row',
      gap: spacing.xl,
      marginBottom: spacing.md,
      paddingVertical: spacing.lg,
      paddingLeft: spacing.md,
      paddingRight: 40,
      borderRadius: 12,
      backgroundColor: ColorPalette.grey50,
    },
    mark: { width: 4, borderRadius: 2, backgroundColor: ColorPalette.red600 },
    column: { flex: 1, alignItems: 'flex-start' },
    text: { ...typography.paragraphBodySmallRegular, ...text },
    strong: typography.paragraphBodySmallMedium,
    readMoreArea: { marginTop: spacing.sm },
    readMore: {
      ...typography.paragraphBodySmallMedium,
      ...text,
      textDecorationLine: 'underline',
    },

    sheet: { gap: spacing.xxl, paddingTop: spacing.xl, paddingHorizontal: 20, paddingBottom: 32 },
    sheetStrong: { ...typography.paragraphBodyRegularMedium, ...text },
    sheetText: { ...typography.paragraphBodyRegularRegular, ...text },
    footnote: { ...typography.paragraphBodyExtraSmallRegular, ...text },
    link: typography.hyperlinkLargeText,
  });
});
