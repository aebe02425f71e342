import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    row: { gap: spacing.md, backgroundColor: ColorPalette.grey25 },
    nameAndStepper: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      gap: spacing.md,
    },
    name: { ...typography.paragraphBodyRegularMedium, color: colors.text },
    added: {
      ...typography.paragraphBodyExtraSmallRegular,
      color: colors.text,
      textAlign: 'right',
    },

    prePurchased: {
      alignSelf: 'flex-end',
      padding: spacing.md,
      borderRadius: 4,
      backgroundColor: ColorPalette.grey200,
    },
    prePurchasedTitle: { ...typography.paragraphBodyExtraSmallMedium, color: colors.text },
    bags: { ...typography.paragraphBodyExtraSmallRegular, color: ColorPalette.grey700 },
    bundle: { color: ColorPalette.orange500 },
  }),
);
