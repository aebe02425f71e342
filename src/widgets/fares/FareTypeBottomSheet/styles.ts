/*
 * Holds the styles that the components of the fare sheet share, built from the theme.
 */
import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) => {
  // Spread into the styles that need the theme's text colour. The styles lineSubtitle and points
  // set no colour and take it from a surrounding Text. In a row, React Native does not shrink
  // children by default, so rowText needs flexShrink for long lines to wrap beside the icon.
  const text = { color: colors.text };
  return StyleSheet.create({
    content: {
      gap: spacing.xxl,
      paddingTop: spacing.xl,
      paddingHorizontal: 20,
      paddingBottom: spacing.xxxl,
    },

    flight: { alignItems: 'center', gap: spacing.md },
    path: { ...typography.paragraphBodySmallRegular, ...text, textAlign: 'center' },
    flightTitle: { ...typography.paragraphBodyRegularMedium, ...text, textAlign: 'center' },

    section: { gap: spacing.md },
    sectionTitle: { ...typography.paragraphBodyLargeMedium, ...text },
    sectionSubtitle: {
      ...typography.paragraphBodySmallRegularItalic,
      color: ColorPalette.darkBlue400,
    },
    row: { flexDirection: 'row', gap: spacing.md },
    rowText: { ...typography.paragraphBodyRegularRegular, ...text, flexShrink: 1 },
    lineSubtitle: typography.paragraphBodySmallRegular,
    points: typography.paragraphBodyRegularBold,

    footnotes: { gap: spacing.sm },
    footnote: { ...typography.paragraphBodyExtraSmallRegular, ...text },
  });
});
