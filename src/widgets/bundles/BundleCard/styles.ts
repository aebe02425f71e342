import { StyleSheet } from 'react-native';

import { withMinimumTouchArea } from '@/components';
import { buildOnce, ColorPalette, type Theme } from '@/theme';

export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    card: {
      gap: spacing.xl,
      padding: 20,
      borderWidth: 1,
      borderRadius: 10,
      borderColor: ColorPalette.darkBlue100,
      backgroundColor: ColorPalette.white,
    },
    text: { ...typography.paragraphBodySmallRegular, color: colors.text },

    header: { gap: spacing.sm },
    top: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.md },
    nameButton: {
      flexDirection: 'row',
      alignItems: 'center',
      alignSelf: 'flex-start',
      gap: spacing.md,
      ...withMinimumTouchArea(100, 27),
    },
    name: { ...typography.paragraphBodyLargeMedium, color: colors.brand, flexShrink: 1 },
    badge: {
      paddingHorizontal: spacing.lg,
      paddingVertical: spacing.sm,
      borderRadius: 20,
      backgroundColor: colors.promotion,
    },
    badgeText: { ...typography.singleLineTextCapitalizedSmallBold, color: ColorPalette.white },

    prices: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'baseline',
      columnGap: spacing.md,
    },
    price: { ...typography.h3Bold, color: colors.promotion },
    unbundledPrice: {
      ...typography.paragraphBodyRegularRegular,
      color: ColorPalette.grey500,
      textDecorationLine: 'line-through',
    },

    items: { gap: spacing.md },
    divider: { height: 1, backgroundColor: ColorPalette.darkBlue50 },
    footer: { gap: spacing.md },
    passengers: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.md },
    // Makes a long name wrap at the edge of the card.
    passenger: { maxWidth: '100%' },
  }),
);
