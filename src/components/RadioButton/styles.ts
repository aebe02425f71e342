import { StyleSheet } from 'react-native';

import { buildOnce, type Theme } from '@/theme';

import { withMinimumTouchArea } from '../PressArea';

export const SIZE = 20;

export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
    pressArea: withMinimumTouchArea(SIZE + 2 * spacing.sm),
    icon: { margin: spacing.sm },
    label: { ...typography.paragraphBodyRegularRegular, color: colors.brand, flexShrink: 1 },
  }),
);
