import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    scroller: { flex: 1, marginTop: spacing.lg, backgroundColor: colors.background },
    content: { gap: spacing.lg, paddingBottom: 20 },
    flight: { paddingHorizontal: 20, paddingTop: spacing.lg, paddingBottom: spacing.sm },
    // The tabs are centred in a row. In a column, tabs that are wider than the sheet could not be scrolled to both ends.
    tabs: { flexDirection: 'row', justifyContent: 'center' },
    message: {
      ...typography.paragraphBodySmallRegular,
      paddingHorizontal: 20,
      color: colors.text,
      textAlign: 'center',
    },
    note: typography.paragraphBodySmallRegularItalic,
    // Leaves room for the shadows of the cards.
    fares: {
      gap: spacing.lg,
      paddingHorizontal: 20,
      paddingTop: spacing.sm,
      paddingBottom: spacing.lg,
    },

    noFares: {
      alignSelf: 'center',
      alignItems: 'center',
      gap: spacing.md,
      width: 240,
      marginTop: 50,
    },
    noFaresText: {
      ...typography.paragraphBodyRegularRegular,
      color: ColorPalette.darkBlue400,
      textAlign: 'center',
    },

    footer: {
      paddingVertical: spacing.xl,
      paddingHorizontal: 20,
      borderTopWidth: 0.5,
      borderColor: ColorPalette.darkBlue100,
    },
  }),
);
