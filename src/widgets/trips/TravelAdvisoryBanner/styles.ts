/*
 * Builds the styles for a horizontal row of advisories, which can have a coloured mark at their
 * left edge.
 */
import { StyleSheet } from 'react-native';

import { withOpacity } from '@/model/utilities';
import { buildOnce, ColorPalette, type Theme } from '@/theme';

/**
 * TravelAdvisoryBanner calculates with the row's horizontal padding, so it must stay a number: a
 * window of 390 leaves 390 - 2 * 20 = 350, which a single item fills, while one of several takes
 * 312. The mark's negative margin takes back part of the gap before the texts.
 */
export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    row: { alignItems: 'flex-start', gap: spacing.md, paddingHorizontal: 20 },
    item: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.lg,
      minHeight: 62,
      paddingRight: spacing.lg,
      borderRadius: 12,
      overflow: 'hidden',
      backgroundColor: withOpacity(ColorPalette.lightBlue10, 0.8),
    },
    mark: {
      alignSelf: 'stretch',
      width: 4,
      marginRight: -spacing.sm,
      borderRadius: 2,
      backgroundColor: ColorPalette.darkBlue400,
    },
    markOfNew: { backgroundColor: ColorPalette.red600 },
    texts: { flex: 1, paddingVertical: spacing.md, paddingLeft: spacing.lg },
    title: { ...typography.paragraphBodySmallBold, color: colors.text },
    summary: { ...typography.paragraphBodySmallRegular, color: colors.text },
  }),
);
