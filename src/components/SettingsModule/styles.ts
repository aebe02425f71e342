import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

export const getStyles = buildOnce(({ spacing, typography }: Theme) =>
  StyleSheet.create({
    module: {
      gap: spacing.xl,
      paddingTop: spacing.md,
      paddingBottom: spacing.xl,
      borderBottomWidth: 0.5,
      borderBottomColor: ColorPalette.darkBlue600,
    },
    header: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
    title: { ...typography.paragraphBodyRegularMedium, flex: 1, color: ColorPalette.darkBlue900 },
    body: { ...typography.paragraphBodyExtraSmallRegular, color: ColorPalette.darkBlue500 },
  }),
);
