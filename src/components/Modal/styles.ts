import { StyleSheet } from 'react-native';

import { withOpacity } from '@/model/utilities';
import { buildOnce, ColorPalette, type Theme } from '@/theme';

export const getStyles = buildOnce(
  (
    { spacing }: Theme,
    width: number | undefined,
    padding: number,
    topInset: number,
    bottomInset: number,
  ) =>
    StyleSheet.create({
      dim: {
        ...StyleSheet.absoluteFill,
        backgroundColor: withOpacity(ColorPalette.darkBlue900, 0.7),
      },
      layer: {
        flex: 1,
        justifyContent: 'center',
        alignItems: width === undefined ? 'stretch' : 'center',
        paddingHorizontal: width === undefined ? spacing.xxxl : 0,
        paddingTop: spacing.xxxl + topInset,
        paddingBottom: spacing.xxxl + bottomInset,
      },
      box: {
        width,
        maxWidth: '100%',
        flexShrink: 1,
        borderRadius: 10,
        backgroundColor: ColorPalette.white,
        boxShadow: [
          { offsetX: 0, offsetY: 0, blurRadius: spacing.xxxl, color: withOpacity('#606170', 0.25) },
        ],
      },
      scroll: { flexGrow: 0, flexShrink: 1, borderRadius: 10 },
      content: { alignItems: 'center', padding },
      aboveFooter: { paddingBottom: 0 },
      // Covers the margin below the last text, so that scrolling text ends a little above the buttons.
      footer: {
        marginTop: -spacing.lg,
        paddingTop: spacing.lg,
        paddingHorizontal: padding,
        paddingBottom: padding,
        borderRadius: 10,
        backgroundColor: ColorPalette.white,
      },
    }),
);
