import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

export const getStyles = buildOnce(({ spacing, typography }: Theme) =>
  StyleSheet.create({
    content: {
      alignItems: 'center',
      marginTop: spacing.md,
      marginHorizontal: spacing.xxl,
      paddingBottom: spacing.xl,
    },
    text: { ...typography.paragraphBodySmallRegular, color: ColorPalette.darkBlue900 },
    link: { ...typography.paragraphBodySmallBold, color: ColorPalette.lightBlue700 },
  }),
);
