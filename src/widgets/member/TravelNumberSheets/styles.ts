/*
 * Styles for the text inside the travel number sheets: centred, in the brand colour, with padding
 * on the scrolled content and separate typography for links.
 */
import { StyleSheet } from 'react-native';

import { buildOnce, type Theme } from '@/theme';

export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    sheet: { paddingTop: spacing.xl, paddingHorizontal: spacing.xxl, paddingBottom: spacing.xxl },
    text: {
      ...typography.paragraphBodyRegularRegular,
      color: colors.brand,
      textAlign: 'center',
    },
    link: typography.hyperlinkLargeText,
  }),
);
