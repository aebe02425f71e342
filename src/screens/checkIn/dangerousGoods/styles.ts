/*
 * Builds the text, link and accordion styles of the dangerous goods page from the theme, once per
 * theme.
 */
import { StyleSheet } from 'react-native';

import { buildOnce, type Theme } from '@/theme';

export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    text: { ...typography.paragraphBodyRegularRegular, color: colors.text },
    link: typography.hyperlinkLargeText,
    category: { paddingVertical: spacing.md },
  }),
);
