/*
 * Builds the welcome screen's styles from the theme.
 */
import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

/**
 * The greeting covers the whole screen without moving the animation. Its margin counts when the
 * text is centred, so 168 above puts the text 84 below the middle.
 */
export const getStyles = buildOnce(({ spacing, typography }: Theme) =>
  StyleSheet.create({
    screen: {
      flex: 1,
      justifyContent: 'center',
      backgroundColor: ColorPalette.welcomeScreenBlue,
    },
    street: { position: 'absolute', bottom: 0 },
    greeting: {
      ...StyleSheet.absoluteFill,
      justifyContent: 'center',
      paddingHorizontal: spacing.xxl,
    },
    greetingText: {
      ...typography.paragraphBodyLargeRegular,
      marginTop: 168,
      color: ColorPalette.white,
      textAlign: 'center',
    },
  }),
);
