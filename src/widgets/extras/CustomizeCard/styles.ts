/*
 * Lays out the extras card as a row: the content takes the free width, which keeps the small icon
 * at the end. The content itself wraps, so the texts can move below the leading icon when space is
 * short.
 */
import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

/**
 * `addedText` repeats the typography and colour of `text` because it is applied after it and has
 * to override both.
 */
export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    card: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.lg,
      padding: spacing.xl,
      borderRadius: 8,
      backgroundColor: ColorPalette.darkBlue50,
    },
    pressed: { opacity: 0.2 },
    content: {
      flex: 1,
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      columnGap: spacing.lg,
      rowGap: spacing.sm,
    },
    texts: { gap: spacing.sm },
    title: { ...typography.paragraphBodyRegularMedium, color: colors.brand },
    line: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
    text: {
      ...typography.paragraphBodyRegularRegular,
      flexShrink: 1,
      minWidth: 0, // otherwise, browsers let a long word cover the icon at the end
      color: colors.brand,
    },
    addedText: { ...typography.paragraphBodyRegularMedium, color: colors.success },
  }),
);
