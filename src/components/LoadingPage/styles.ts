import { StyleSheet } from 'react-native';

import { withOpacity } from '@/model/utilities';
import { buildOnce, ColorPalette, type Theme } from '@/theme';

export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    page: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.md,
      backgroundColor: withOpacity(colors.brand, 0.7),
    },
    title: {
      ...typography.h6Medium,
      fontSize: 16,
      paddingHorizontal: spacing.xxl,
      color: ColorPalette.white,
      textAlign: 'center',
    },
  }),
);
