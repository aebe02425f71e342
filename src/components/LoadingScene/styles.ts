import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

export const getStyles = buildOnce(({ spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: ColorPalette.darkBlue600 },
    content: { alignItems: 'center', gap: spacing.xxl, paddingVertical: 96 },
    title: { paddingHorizontal: spacing.xl, color: ColorPalette.white, textAlign: 'center' },
  }),
);
