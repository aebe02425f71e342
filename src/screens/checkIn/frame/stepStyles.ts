import { StyleSheet } from 'react-native';

import { buildOnce, type Theme } from '@/theme';

/** Styles for the forms of all steps, and for the sheets that explain their fields. */
export const getStepStyles = buildOnce(({ colors, spacing, typography }: Theme) => {
  const text = { ...typography.paragraphBodyRegularRegular, color: colors.brand };
  return StyleSheet.create({
    title: { ...typography.h3Medium, color: colors.brand },
    text,
    link: typography.hyperlinkLargeText,
    sheet: { paddingTop: spacing.xl, paddingHorizontal: spacing.xxl, paddingBottom: spacing.xxl },
    sheetText: { ...text, textAlign: 'center' },
  });
});
