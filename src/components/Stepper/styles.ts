import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    pill: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      alignSelf: 'flex-start',
      minWidth: 103,
      minHeight: 44,
      borderRadius: 40,
      backgroundColor: ColorPalette.darkBlue50,
    },
    button: { margin: spacing.md },
    value: { ...typography.paragraphBodyLargeMedium, color: colors.text },
  }),
);
