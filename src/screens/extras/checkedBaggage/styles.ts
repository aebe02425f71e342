/*
 * Builds the styles of the checked baggage screen and of its price strip from the theme.
 */
import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) => {
  const text = { ...typography.paragraphBodySmallRegular, color: colors.text };
  // In footnote, the italic typography comes after text so that it wins, while the colour of text
  // remains. The strip draws the outer border, so furtherTile adds just a left line, which
  // separates a tile from the one before it.
  return StyleSheet.create({
    text,
    heading: { ...typography.paragraphCapitalized, color: colors.text },
    footnote: { ...text, ...typography.paragraphBodySmallRegularItalic },

    strip: {
      flexDirection: 'row',
      paddingVertical: spacing.lg,
      borderWidth: 1,
      borderColor: ColorPalette.grey300,
      borderRadius: 10,
    },
    tile: { flex: 1, alignItems: 'center', gap: spacing.sm, paddingHorizontal: spacing.sm },
    furtherTile: { borderLeftWidth: 1, borderColor: ColorPalette.grey300 },
    tileLabel: { ...text, textAlign: 'center' },
    price: { ...typography.paragraphBodyRegularMedium, color: colors.text, textAlign: 'center' },
  });
});
