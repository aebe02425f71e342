import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

export const getStyles = buildOnce(({ spacing, typography }: Theme) =>
  StyleSheet.create({
    page: {
      flex: 1,
      alignItems: 'center',
      gap: spacing.xxxl,
      paddingTop: 104,
      backgroundColor: ColorPalette.darkBlue600,
    },
    title: {
      ...typography.h1Regular,
      paddingHorizontal: 46,
      color: ColorPalette.white,
      textAlign: 'center',
    },
    subtitle: {
      ...typography.paragraphBodySmallRegular,
      paddingHorizontal: 46,
      color: ColorPalette.white,
      textAlign: 'center',
    },
  }),
);
