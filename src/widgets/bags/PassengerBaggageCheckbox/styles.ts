import { StyleSheet } from 'react-native';

import { buildOnce, type Theme } from '@/theme';

export const getStyles = buildOnce(({ spacing }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: spacing.lg },
    pressArea: { flexShrink: 1, paddingVertical: 10 },
    // The checkbox only shows the state. The area around it takes the presses.
    checkbox: { pointerEvents: 'none' },
  }),
);
