import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

const SIDE = 20;

export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) => {
  const ink = { color: colors.text };
  const smallText = { ...typography.paragraphBodySmallRegular, ...ink };
  return StyleSheet.create({
    // White, like the lower edge of the city pictures.
    screen: { flex: 1, backgroundColor: ColorPalette.white },

    pictures: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' },
    trip: { gap: spacing.xl, paddingHorizontal: SIDE, paddingBottom: spacing.xxl },
    tabs: { alignItems: 'center', justifyContent: 'center' },

    band: { gap: spacing.xl, paddingHorizontal: SIDE, paddingVertical: spacing.xxl },
    separator: { height: 0.5, backgroundColor: ColorPalette.darkBlue100 },
    heading: { ...typography.h6Medium, ...ink },
    text: { ...typography.paragraphBodyRegularRegular, ...ink },
    smallText,
    link: { ...typography.paragraphBodySmallMedium, ...ink, textDecorationLine: 'underline' },

    optionDivider: { height: 0.5, backgroundColor: ColorPalette.darkBlue100 },

    rights: {
      gap: spacing.lg,
      padding: SIDE,
      borderTopWidth: 0.5,
      borderColor: ColorPalette.darkBlue100,
    },
    rightsHeader: { flexDirection: 'row', alignItems: 'center', gap: spacing.lg },
    rightsTitle: { ...typography.paragraphBodySmallMedium, ...ink, flex: 1 },
  });
});
