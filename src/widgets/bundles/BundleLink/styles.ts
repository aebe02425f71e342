import { StyleSheet } from 'react-native';

import { buildOnce, type Theme } from '@/theme';

export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: spacing.lg, minHeight: 44 },
    pressed: { opacity: 0.2 },
    texts: { flex: 1 },
    title: { ...typography.paragraphBodyRegularMedium, color: colors.text },
    body: { ...typography.paragraphBodySmallRegular, color: colors.text },
    price: { ...typography.paragraphBodySmallBold, color: colors.promotion },
  }),
);
