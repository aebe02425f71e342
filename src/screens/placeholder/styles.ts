import { StyleSheet } from 'react-native';

import { buildOnce, type Theme } from '@/theme';

export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background },
    body: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.md,
      padding: spacing.md,
    },
    title: { ...typography.h6Bold, color: colors.text, textAlign: 'center' },
    description: {
      ...typography.paragraphBodySmallRegular,
      color: colors.text,
      textAlign: 'center',
    },
  }),
);
