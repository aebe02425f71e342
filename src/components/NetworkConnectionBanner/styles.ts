import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

export const getStyles = buildOnce(({ spacing, typography }: Theme, isOnline: boolean) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.md,
      minHeight: 44,
      paddingVertical: spacing.sm,
      paddingHorizontal: 20,
      backgroundColor: isOnline ? ColorPalette.green700 : ColorPalette.grey700,
    },
    text: { ...typography.paragraphBodySmallRegular, flexShrink: 1, color: ColorPalette.white },
    time: { marginLeft: 'auto' },
  }),
);
