/*
 * Styles of the page that greets a new member, built from the theme.
 */
import { StyleSheet } from 'react-native';

import { buildOnce, type Theme } from '@/theme';

export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) => {
  // Spread after the typography in each text style, so this colour wins over one that the
  // typography might bring. Text added here needs it too.
  const ink = { color: colors.text };
  return StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.background },
    content: { gap: spacing.xl, padding: 20 },
    card: { alignItems: 'center', justifyContent: 'center', minHeight: 210 },
    title: { ...typography.h3Medium, ...ink, textAlign: 'center' },
    detail: { ...typography.paragraphBodyRegularRegular, ...ink, textAlign: 'center' },
    label: { ...typography.paragraphBodyRegularMedium, ...ink },
    value: { ...typography.paragraphBodyRegularRegular, ...ink },
    learnMore: { alignSelf: 'center' },
  });
});
