/*
 * Builds the styles of the status badge, in which the shape fills the whole badge behind the text.
 */
import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

/**
 * The radius of 12 is half the base height of 24, which gives a rounded badge semicircular ends.
 */
export const getStyles = buildOnce(({ spacing, typography }: Theme) =>
  StyleSheet.create({
    badge: { justifyContent: 'center', maxWidth: '100%' },
    shape: StyleSheet.absoluteFill,
    rounded: { borderRadius: 12 },
    // The slanted edge needs some room on the left.
    textContainer: { paddingLeft: spacing.lg },
    text: {
      ...typography.singleLineTextCapitalizedSmallBold,
      color: ColorPalette.white,
      textAlign: 'center',
    },
    earlyText: { color: ColorPalette.black },
  }),
);
