import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    card: {
      borderWidth: 1,
      borderRadius: 10,
      borderColor: ColorPalette.darkBlue100,
      backgroundColor: ColorPalette.white,
    },
    times: { paddingVertical: spacing.xl, paddingHorizontal: 20 },
    information: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      gap: spacing.lg,
      marginHorizontal: 20,
      paddingVertical: spacing.xl,
      borderTopWidth: 0.5,
      borderColor: ColorPalette.darkBlue100,
    },
    field: { alignItems: 'flex-start', gap: spacing.sm, maxWidth: '100%' },
    label: { ...typography.paragraphBodyExtraSmallRegular, color: ColorPalette.darkBlue500 },
    flightNumbers: { ...typography.paragraphBodyRegularRegular, color: colors.text },
  }),
);
