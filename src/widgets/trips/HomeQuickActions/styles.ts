/*
 * Holds the styles of the quick action row and its tiles. The strip does not grow, because a
 * scroll view would otherwise take up the free height of its parent. The picture overlaps the
 * first tile by 5 through a negative margin, lies above it because of its `zIndex`, and lets
 * touches pass through to the tile.
 */
import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

/**
 * Side of the square behind an icon. Half of it, 27.5, as the radius makes the square a circle.
 */
const DISC = 55;

export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    strip: { flexGrow: 0 },
    row: { gap: spacing.md, paddingTop: spacing.lg, paddingBottom: 20, paddingRight: 20 },
    first: { flexDirection: 'row' },
    // In the picture, Mr. Brevan pulls the first tile.
    mrBrevan: { alignSelf: 'flex-end', marginRight: -5, zIndex: 1, pointerEvents: 'none' },

    tile: { borderRadius: 10, backgroundColor: ColorPalette.white },
    tileContent: {
      flexGrow: 1,
      alignItems: 'center',
      gap: spacing.sm,
      paddingVertical: spacing.lg,
      paddingHorizontal: spacing.sm,
    },
    pressed: { opacity: 0.5 },
    disc: {
      alignItems: 'center',
      justifyContent: 'center',
      width: DISC,
      height: DISC,
      borderRadius: DISC / 2,
      backgroundColor: ColorPalette.coolBlue200,
    },
    title: {
      ...typography.paragraphBodySmallBold,
      lineHeight: 18,
      color: colors.text,
      textAlign: 'center',
    },
    text: {
      ...typography.paragraphBodySmallRegular,
      fontSize: 13,
      lineHeight: 17,
      color: colors.text,
      textAlign: 'center',
    },
  }),
);
