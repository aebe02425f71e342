/*
 * Builds the welcome screen's styles. Spacing and typography come from the theme, but the blue and
 * white come straight from `ColorPalette`, so they do not follow the theme's colors.
 */
import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

/**
 * The animation's height follows from its width: 360 wide gives 360 / 0.56, about 643 high.
 */
export const getStyles = buildOnce(({ spacing, typography }: Theme) =>
  StyleSheet.create({
    screen: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: ColorPalette.welcomeScreenBlue,
    },
    animation: { width: '100%', aspectRatio: 0.56 },
    atBottom: { position: 'absolute', bottom: 0 },
    greeting: {
      ...StyleSheet.absoluteFill,
      justifyContent: 'center',
      paddingHorizontal: spacing.xxl,
    },
    greetingText: {
      ...typography.singleLineTextBodyLargeRegular,
      marginTop: 168,
      color: ColorPalette.white,
      textAlign: 'center',
    },
  }),
);
