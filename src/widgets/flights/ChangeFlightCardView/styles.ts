import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

const CORNER = 10;

export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    card: { width: '100%', borderRadius: CORNER, backgroundColor: ColorPalette.white },
    flight: { gap: spacing.lg, padding: spacing.xl, paddingBottom: 0 },
    header: { flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing.lg },
    flightNumbers: { ...typography.paragraphBodySmallMedium, color: colors.text },
    status: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
    statusText: { ...typography.paragraphBodySmallBold, color: colors.success },
    airlines: {
      ...typography.paragraphBodyExtraSmallRegular,
      color: ColorPalette.darkBlue500,
      textAlign: 'center',
    },
    details: { alignItems: 'center', padding: spacing.lg },

    fares: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      overflow: 'hidden',
      borderBottomLeftRadius: CORNER,
      borderBottomRightRadius: CORNER,
    },
    fare: {
      flexGrow: 1,
      alignItems: 'center',
      gap: spacing.xs,
      paddingVertical: spacing.lg,
      paddingHorizontal: spacing.md,
    },
    classicFare: { backgroundColor: ColorPalette.steelGrey500 },
    reserveFare: { backgroundColor: ColorPalette.lightBlue600 },
    fareTitle: { ...typography.paragraphBodySmallRegular, color: ColorPalette.white },
    fareLine: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
    fareText: {
      ...typography.paragraphBodyRegularBold,
      color: ColorPalette.white,
      textAlign: 'center',
    },
  }),
);
