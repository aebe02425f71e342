/*
 * Builds the styles of the carry-on screen from the theme's colours, spacing and typography.
 * Greys, white and a few fixed sizes do not come from the theme object.
 */
import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) => {
  // Kept apart so that featureText can extend it. The flexShrink there lets a long text wrap
  // beside its icon instead of running out of the row.
  const text = { ...typography.paragraphBodySmallRegular, color: colors.text };
  // In band, the margin of -20 and the padding of 20 belong together: the background grows by 20
  // on both sides while the contents stay in line with the rest.
  return StyleSheet.create({
    text,
    heading: { ...typography.h5Medium, color: colors.text },
    /** As wide as the window, and close to the app bar. */
    band: {
      marginTop: -spacing.xl,
      marginHorizontal: -20,
      paddingVertical: spacing.lg,
      paddingHorizontal: 20,
      backgroundColor: ColorPalette.grey200,
    },

    card: {
      gap: spacing.lg,
      padding: spacing.xl,
      borderRadius: 10,
      backgroundColor: ColorPalette.white,
    },
    titleAndPrice: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.md },
    cardTitle: { ...typography.h6Medium, color: colors.text },
    /** At the right edge, even if it wraps to its own line. */
    priceColumn: { marginLeft: 'auto' },
    price: { ...typography.h5Medium, color: colors.text, textAlign: 'right' },
    perPassenger: {
      ...typography.paragraphBodyExtraSmallRegular,
      color: colors.text,
      textAlign: 'right',
    },
    feature: { flexDirection: 'row', gap: spacing.md },
    featureText: { ...text, flexShrink: 1 },

    passengers: { paddingTop: spacing.md, borderTopWidth: 1, borderColor: ColorPalette.grey300 },
    remove: { alignSelf: 'center' },
  });
});
