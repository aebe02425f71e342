/*
 * Lays out a white page, its content and its footer, with equal side padding of 20 so that their
 * edges line up.
 */
import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

export const getStyles = buildOnce(({ spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: ColorPalette.white },
    content: { gap: spacing.xl, paddingHorizontal: 20, paddingVertical: spacing.xxl },
    footer: { paddingHorizontal: 20, paddingTop: 20, backgroundColor: ColorPalette.white },
  }),
);
