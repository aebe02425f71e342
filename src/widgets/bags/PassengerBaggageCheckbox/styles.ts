import { StyleSheet } from 'react-native';

import { buildOnce, type Theme } from '@/theme';

export const getStyles = buildOnce(({ spacing }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: spacing.lg },
    pressArea: { flexShrink: 1, paddingVertical: 10 },
    // It only shows: the area around it takes the presses.
    checkbox: { pointerEvents: 'none' },
  }),
);
