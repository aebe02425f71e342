/*
 * Builds the styles of the loyalty page from the theme and the member's tier. The tier affects
 * nothing but the header's background; the cards, texts and dialogs look the same for all tiers.
 */
import { StyleSheet } from 'react-native';

import { BrevanProgramLevel } from '@/model/enumerations';
import { buildOnce, ColorPalette, type Theme } from '@/theme';

/** The colour behind the upper part of the page. It is lighter than the header of the account's pages. */
function getProgramLevelBackgroundColor(programLevel: BrevanProgramLevel): string {
  // Basic, Tovin and Kaddo have no case of their own and share the default colour, as would a tier
  // added later. Both Merrow values get the same purple.
  switch (programLevel) {
    case BrevanProgramLevel.Merrow:
    case BrevanProgramLevel.ProdMerrow:
      return ColorPalette.purple50;
    case BrevanProgramLevel.Zalen:
      return ColorPalette.darkBlue50;
    default:
      return ColorPalette.lightBlue25;
  }
}

/**
 * Without a tier, the page gets the Basic look, so the header is lightBlue25. The header and the
 * content both keep 20 from the sides, so their edges line up. In the text styles, the colour
 * comes after the spread typography so that it wins over a colour in there. React Native doesn't
 * shrink items in a row by default, so `points` and `spendAmount` need `flexShrink` to stay within
 * the width when the numbers are long.
 */
export const getStyles = buildOnce(
  (
    { colors, spacing, typography }: Theme,
    programLevel: BrevanProgramLevel = BrevanProgramLevel.Basic,
  ) =>
    StyleSheet.create({
      screen: { flex: 1, backgroundColor: colors.background },
      header: {
        backgroundColor: getProgramLevelBackgroundColor(programLevel),
        borderBottomLeftRadius: 24,
        borderBottomRightRadius: 24,
        gap: spacing.xl,
        paddingBottom: spacing.xxl,
        paddingHorizontal: 20,
      },
      name: { ...typography.h4Medium, color: colors.brand },
      pointsRow: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
      points: {
        flexDirection: 'row',
        flexShrink: 1,
        flexWrap: 'wrap',
        alignItems: 'center',
        gap: spacing.md,
      },
      pointBalance: { ...typography.h3Medium, color: colors.brand },
      pointsUnit: { ...typography.paragraphBodyRegularRegular, color: colors.brand },

      content: { gap: spacing.xl, padding: 20 },
      card: { backgroundColor: ColorPalette.white, borderRadius: 10 },
      cardTitle: { ...typography.paragraphBodyRegularBold, color: colors.brand },
      benefits: { flexDirection: 'row', alignItems: 'center', gap: spacing.xl, padding: 20 },
      benefitsTexts: { flex: 1, gap: spacing.sm },
      spend: { gap: spacing.sm, padding: 20 },
      spendAmount: { ...typography.h4Medium, color: colors.brand, flexShrink: 1 },
      spendPicture: { alignSelf: 'center', marginTop: spacing.xl },
      text: { ...typography.paragraphBodySmallRegular, color: colors.text },
      strong: { ...typography.paragraphBodySmallBold },
      link: { ...typography.paragraphBodySmallBold, color: ColorPalette.lightBlue700 },
      footer: { alignItems: 'center', gap: spacing.xl, paddingVertical: spacing.xl },
      footerText: { textAlign: 'center' },
      dialogText: {
        ...typography.paragraphBodyRegularRegular,
        width: '100%',
        marginBottom: spacing.xl,
        color: colors.text,
      },
      dialogStrong: typography.paragraphBodyRegularBold,
    }),
);
