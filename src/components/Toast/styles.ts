import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    bar: {
      position: 'absolute',
      bottom: spacing.md,
      left: 20,
      right: 20,
      zIndex: 1000,
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'flex-end',
      alignItems: 'center',
      gap: 10,
      minHeight: 48,
      paddingHorizontal: spacing.lg,
      borderRadius: 4,
      backgroundColor: colors.success,
    },
    text: { ...typography.paragraphBodySmallMedium, color: ColorPalette.white },
    message: { paddingVertical: spacing.sm },
    dismiss: { minHeight: 44, justifyContent: 'center', paddingHorizontal: spacing.sm },
  }),
);
