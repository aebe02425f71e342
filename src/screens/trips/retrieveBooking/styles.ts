/*
 * Builds the retrieve-booking form's styles from the theme. The screen also reads
 * `page.backgroundColor` for its app bar, so both change together.
 */
import { StyleSheet } from 'react-native';

import { buildOnce, type Theme } from '@/theme';

export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    page: { backgroundColor: colors.background },
    form: { gap: spacing.xl, paddingVertical: spacing.xl, paddingHorizontal: 20 },
    text: { ...typography.paragraphBodyRegularRegular, color: colors.text },
  }),
);
