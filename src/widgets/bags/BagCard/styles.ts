import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

const RADIUS = 12;

export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    shadow: { borderRadius: RADIUS, backgroundColor: ColorPalette.grey100 },
    card: {
      gap: spacing.md,
      padding: spacing.xl,
      borderWidth: 1,
      borderRadius: RADIUS,
      borderColor: ColorPalette.darkBlue100,
      backgroundColor: ColorPalette.grey100,
    },
    row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.xl },
    title: { ...typography.paragraphBodyRegularMedium, color: colors.text },
    text: { ...typography.paragraphBodySmallRegular, color: colors.text },
    feeLine: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      columnGap: spacing.sm,
      marginTop: spacing.sm,
    },
    feeEnd: { flexDirection: 'row', alignItems: 'center', columnGap: spacing.sm },
    fee: { ...typography.paragraphBodyRegularBold, color: ColorPalette.lightBlue700 },
    bundle: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
    bundleText: { flexShrink: 1 },
  }),
);
