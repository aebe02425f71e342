import { StyleSheet } from 'react-native';

import { buildOnce, type Theme } from '@/theme';

export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    tabs: { alignItems: 'center', paddingTop: spacing.xl, paddingHorizontal: 20 },
    items: { gap: spacing.xxxl, padding: 20 },
    item: { gap: spacing.sm },
    name: { ...typography.paragraphBodyRegularMedium, color: colors.brand },
    description: { ...typography.paragraphBodyRegularRegular, color: colors.brand },
  }),
);
