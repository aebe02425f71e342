/*
 * Builds the styles of the playground from the theme. The container, message and sheet styles take
 * their colours from the theme, while the dark and white backgrounds, the descriptions and the
 * links title use fixed palette colours that stay the same in each scheme.
 */
import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme, withWholeLetters } from '@/theme';

/**
 * Where a typography style is spread, `color` follows it, so that the colour set here wins if the
 * typography has one too. `descriptionOnDark` holds nothing but a colour, so it has to be applied
 * on top of `description`.
 */
export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    container: { flex: 1, backgroundColor: colors.background },
    gallery: { flex: 1 },
    content: { paddingBottom: spacing.xxxl },

    section: { padding: spacing.md, gap: spacing.md },
    plain: {},
    large: { padding: spacing.xxl, gap: spacing.xxl },
    leftAligned: { alignItems: 'flex-start' },
    dark: { backgroundColor: ColorPalette.darkBlue900 },
    white: { backgroundColor: ColorPalette.white },
    column: { gap: spacing.md },
    fares: { gap: spacing.md },
    row: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.md },

    description: {
      ...withWholeLetters(typography.singleLineTextBodyExtraSmallRegular),
      color: ColorPalette.warmGrey700,
    },
    descriptionOnDark: { color: ColorPalette.warmGrey300 },
    messageBody: { ...typography.paragraphBodyRegularRegular, color: colors.text },
    links: { gap: spacing.md, padding: spacing.xxl },
    linksTitle: { ...typography.paragraphBodySmallRegular, color: ColorPalette.darkBlue900 },
    sheetContent: {
      ...typography.paragraphBodyRegularRegular,
      color: colors.text,
      marginHorizontal: spacing.xxl,
      marginVertical: spacing.xl,
    },
  }),
);
