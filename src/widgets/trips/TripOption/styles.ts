/*
 * Builds the styles of an option row, in normal or faint text colours.
 */
import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

/**
 * TripOption asks for the faint variant while an option is loading or not enabled. It also reads
 * the title's colour for its icon, so the colour must stay part of that style.
 */
export const getStyles = buildOnce(({ colors, spacing, typography }: Theme, isFaint: boolean) => {
  const color = isFaint ? ColorPalette.grey500 : colors.text;
  return StyleSheet.create({
    option: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.lg,
      paddingVertical: spacing.lg,
    },
    badge: {
      alignItems: 'center',
      justifyContent: 'center',
      width: 48,
      height: 48,
      borderRadius: 24,
      backgroundColor: ColorPalette.lightBlue50,
    },
    texts: { flex: 1 },
    title: { ...typography.paragraphBodyRegularMedium, color },
    description: { ...typography.paragraphBodySmallRegular, color },
  });
});
