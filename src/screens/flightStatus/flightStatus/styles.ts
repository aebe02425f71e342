import { StyleSheet } from 'react-native';

import { buildOnce, type Theme } from '@/theme';

export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    page: { backgroundColor: colors.background },
    form: { gap: spacing.xl, paddingBottom: spacing.xl, paddingHorizontal: 20 },
    searchType: { flexDirection: 'row', alignItems: 'flex-end', gap: spacing.md },
    tabs: { flex: 1 },
    date: { gap: spacing.md },
    dateLabel: { ...typography.paragraphBodyRegularMedium, color: colors.text },
  }),
);
