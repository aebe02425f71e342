/*
 * Builds the styles of the centred column from the theme. The texts also need `textAlign`, because
 * `alignItems` does not centre the lines of a wrapped text.
 */
import { StyleSheet } from 'react-native';

import { buildOnce, type Theme } from '@/theme';

export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    column: { alignItems: 'center', marginHorizontal: 44 },
    title: {
      ...typography.paragraphBodyLargeMedium,
      marginVertical: spacing.lg,
      color: colors.text,
      textAlign: 'center',
    },
    body: { ...typography.paragraphBodyRegularRegular, color: colors.text, textAlign: 'center' },
  }),
);
