/*
 * Builds the styles of the fare card and, separately, those of its tag. The card's styles depend
 * on the theme and two flags: premium fares get another border colour, and fares that are gone get
 * paler colours. `FareCard` also reads the text colour, the cross colour and the line height back
 * from the result to match its icons, so those entries have to remain.
 */
import { StyleSheet } from 'react-native';

import { withOpacity } from '@/model/utilities';
import { buildOnce, ColorPalette, type Theme } from '@/theme';

const { white, steelGrey500, lightBlue600, darkBlue400, red400, red700 } = ColorPalette;

/**
 * Together with the border, this sets where the content starts: 20 at the sides and 8 + 20 = 28 at
 * the top. A selected card has 3 + 17 = 20 and 11 + 17 = 28, which is the same.
 */
const PADDING = 20;
const BAND = 8;
/** How much thicker the border of a selected card is. */
const FRAME = 3;

/** The card is paler if its fare is sold out or already purchased. */
export const getStyles = buildOnce((theme: Theme, isPremium: boolean, isGone: boolean) => {
  const { colors, spacing, typography } = theme;
  const borderColor = isPremium ? lightBlue600 : steelGrey500;
  // Spread after the typography in each text style, so this colour wins.
  const text = { color: isGone ? darkBlue400 : colors.brand };
  return StyleSheet.create({
    card: { width: '100%', borderRadius: 8, backgroundColor: white },
    cardInRow: { width: 260 },
    content: {
      flexGrow: 1,
      gap: spacing.xl,
      padding: PADDING,
      borderRadius: 8,
      borderTopWidth: BAND,
      borderColor: isGone ? withOpacity(borderColor, 0.7) : borderColor,
    },
    // The smaller padding makes up for the thicker border, so that the content does not move.
    selected: { padding: PADDING - FRAME, borderWidth: FRAME, borderTopWidth: BAND + FRAME },

    header: { flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing.md },
    title: { ...typography.singleLineTextBodyLargeMedium, ...text, lineHeight: 22.5 },

    feature: { flexDirection: 'row', gap: spacing.md },
    featureTexts: { flex: 1 },
    text: { ...typography.singleLineTextBodySmallRegular, ...text, lineHeight: 20 },
    subText: { ...typography.singleLineTextSubLineRegular, ...text, lineHeight: 16 },
    cross: { color: isGone ? red400 : red700 },
  });
});

/**
 * The automatic left margin in `mark` pushes the tag to the right end of the header, even if it
 * wraps below the name.
 */
export const getFareTagStyles = buildOnce(({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    mark: { marginLeft: 'auto' },
    price: { ...typography.h5Medium, color: colors.brand, textAlign: 'right' },
    currency: {
      ...typography.paragraphBodyExtraSmallMedium,
      color: colors.brand,
      textAlign: 'right',
    },
    purchased: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
    purchasedText: { ...typography.paragraphBodyRegularBold, color: colors.success },
    soldOut: { ...typography.paragraphBodyRegularBold, color: withOpacity(colors.brand, 0.7) },
  }),
);
