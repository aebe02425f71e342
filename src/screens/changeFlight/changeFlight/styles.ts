import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

export const getStyles = buildOnce(({ spacing }: Theme) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: ColorPalette.grey50 },
    content: { paddingBottom: spacing.xxl },
    section: { padding: 20 },
    followingSection: { borderTopWidth: 8, borderColor: ColorPalette.darkBlue50 },
    footer: { paddingTop: 20, paddingHorizontal: 20, backgroundColor: ColorPalette.white },
  }),
);
