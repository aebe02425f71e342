import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

export const getStyles = buildOnce(
  (theme: Theme, selected: boolean, pressed: boolean, muted: boolean) => {
    const { spacing, typography } = theme;
    const colors = getColors(theme, selected, pressed, muted);
    return {
      contentColor: colors.content,
      ...StyleSheet.create({
        pill: {
          flexDirection: 'row',
          alignItems: 'center',
          gap: spacing.sm,
          borderRadius: 40,
          borderWidth: 1.5,
          paddingVertical: spacing.md,
          paddingHorizontal: spacing.xl,
          backgroundColor: colors.background,
          borderColor: colors.border ?? colors.background,
        },
        text: { ...typography.paragraphBodySmallRegular, color: colors.content, flexShrink: 1 },
        icon: { marginHorizontal: spacing.sm },
      }),
    };
  },
);

interface PillColors {
  background: string;
  border?: string;
  content: string;
}

function getColors(theme: Theme, selected: boolean, pressed: boolean, muted: boolean): PillColors {
  if (muted) {
    return {
      background: ColorPalette.transparent,
      border: ColorPalette.darkBlue100,
      content: ColorPalette.darkBlue400,
    };
  }
  if (selected) {
    return pressed
      ? { background: ColorPalette.darkBlue700, content: ColorPalette.grey200 }
      : { background: theme.colors.brand, content: ColorPalette.white };
  }
  return pressed
    ? { background: ColorPalette.grey200, content: ColorPalette.darkBlue700 }
    : { background: ColorPalette.darkBlue50, content: theme.colors.text };
}
