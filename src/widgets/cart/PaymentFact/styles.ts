import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    fact: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.md },
    label: { ...typography.paragraphBodyRegularMedium, color: colors.text },
    value: {
      ...typography.paragraphBodyRegularRegular,
      flexShrink: 1,
      marginLeft: 'auto',
      textAlign: 'right',
    },
    plain: { color: colors.text },
    good: { color: ColorPalette.green900 },
    bad: { color: colors.error },
  }),
);
