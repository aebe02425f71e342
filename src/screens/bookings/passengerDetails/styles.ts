/*
 * Builds the styles shared by the passenger details screen and its journey sections. Text, type
 * and spacing follow the theme, while the backgrounds and separators use fixed palette colours.
 */
import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) => {
  // Spread after the typography in the styles below, so this colour wins over one that a
  // typography entry might set.
  const text = { color: colors.text };
  // The screen also passes the `backgroundColor` of `screen` to its app bar, so the two stay
  // alike.
  return StyleSheet.create({
    screen: { flex: 1, backgroundColor: ColorPalette.white },

    journey: { gap: spacing.md, paddingVertical: spacing.xl, paddingHorizontal: 20 },
    journeyTitle: {
      ...typography.paragraphBodySmallMedium,
      ...text,
      alignSelf: 'flex-start',
      marginBottom: spacing.md,
      paddingVertical: spacing.sm,
      paddingHorizontal: spacing.lg,
      borderRadius: 16,
      backgroundColor: ColorPalette.lightBlue50,
    },
    blockTitle: { ...typography.paragraphBodyRegularMedium, ...text },
    separator: { height: 1, marginVertical: spacing.md, backgroundColor: ColorPalette.grey300 },

    // With large text, the seat or the number of bags moves below the stations.
    line: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'space-between',
      columnGap: spacing.md,
    },
    stations: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
    text: { ...typography.paragraphBodyRegularRegular, ...text },
  });
});
