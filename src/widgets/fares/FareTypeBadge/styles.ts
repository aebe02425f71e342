/*
 * Lays out the badge as a row with a minimum height. The text may shrink, which leaves room for
 * the info icon beside a long name.
 */
import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

export const getStyles = buildOnce(({ spacing, typography }: Theme) =>
  StyleSheet.create({
    badge: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.sm,
      minHeight: 28,
      paddingHorizontal: spacing.md,
      borderRadius: 6,
    },
    text: {
      ...typography.singleLineTextCapitalizedSmallBold,
      flexShrink: 1,
      color: ColorPalette.white,
    },
  }),
);
