import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

const SIDE = 20;

export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) => {
  const ink = { color: colors.text };
  return StyleSheet.create({
    screen: { flex: 1, backgroundColor: ColorPalette.grey50 },
    content: { gap: spacing.xl, paddingBottom: spacing.xxl },
    tabs: { alignItems: 'center' },
    flight: { marginHorizontal: SIDE },

    options: { paddingHorizontal: SIDE, backgroundColor: ColorPalette.white },
    divider: { height: 0.5, backgroundColor: ColorPalette.darkBlue100 },

    dialogText: {
      ...typography.paragraphBodyRegularRegular,
      ...ink,
      width: '100%',
      marginBottom: spacing.xl,
    },
    credit: typography.paragraphBodyRegularBold,
  });
});
