/*
 * Builds the styles of the settings page. The scrolling part takes the free height, which keeps
 * the footer at the bottom.
 */
import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

export const getStyles = buildOnce(({ colors, spacing }: Theme) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background },
    page: { flex: 1 },
    modules: { gap: spacing.xl, padding: 20 },
    footer: { backgroundColor: ColorPalette.white, paddingHorizontal: 20, paddingTop: spacing.xl },
  }),
);
