/*
 * Builds the styles of a bar with a checkbox, a tooltip button and the passenger's badge and
 * texts. The sizes below feed the style sheet, and two of them also decide where the tooltip
 * button lies. `getStyles` takes the theme and two flags, which change the padding, the background
 * and the way the passenger block lines up.
 */
import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

/**
 * Also the width of `placeOfTooltip`, which keeps room free in the row, because the absolutely
 * positioned button takes up none itself.
 */
export const TOOLTIP_SIZE = 20;
const BADGE_SIZE = 28;
/**
 * Goes only into the offset of `tooltip` and does not size the checkbox. If the checkbox is drawn
 * with another width, the button no longer lies over its gap.
 */
const CHECKBOX_SIZE = 24;
const MARGIN = 20;

export const getStyles = buildOnce(
  ({ colors, spacing, typography }: Theme, transparent: boolean, hasQuiloraNumber: boolean) => {
    const text = { color: colors.text };
    return StyleSheet.create({
      bar: {
        paddingHorizontal: MARGIN,
        paddingVertical: transparent || hasQuiloraNumber ? spacing.lg : spacing.md,
        backgroundColor: transparent ? ColorPalette.transparent : ColorPalette.darkBlue50,
      },

      row: { flexDirection: 'row', alignItems: 'center', gap: spacing.lg },
      // The checkbox only shows the state. The row takes the presses.
      checkbox: { pointerEvents: 'none' },
      cover: StyleSheet.absoluteFill,
      // The button is placed over the row, left of the checkbox.
      tooltip: {
        position: 'absolute',
        top: 0,
        bottom: 0,
        right: MARGIN + CHECKBOX_SIZE + spacing.lg,
        justifyContent: 'center',
      },
      placeOfTooltip: { width: TOOLTIP_SIZE },

      passenger: {
        flexGrow: 1,
        flexShrink: 1,
        flexDirection: 'row',
        flexWrap: 'wrap',
        alignItems: hasQuiloraNumber ? 'flex-start' : 'center',
        columnGap: hasQuiloraNumber ? spacing.md : spacing.xl,
        rowGap: spacing.sm,
      },
      badge: {
        minWidth: BADGE_SIZE,
        minHeight: BADGE_SIZE,
        paddingHorizontal: spacing.sm,
        borderRadius: BADGE_SIZE / 2,
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: colors.brand,
      },
      badgeText: { ...typography.paragraphBodySmallMedium, color: ColorPalette.white },
      texts: { gap: spacing.xs },
      name: { ...typography.paragraphBodyRegularMedium, ...text },
      state: { ...typography.singleLineTextSubLineRegular, ...text, lineHeight: 14 },
      number: { ...typography.paragraphBodyExtraSmallRegular, ...text },
    });
  },
);
