/*
 * Centres the flight tabs and sets them off from above.
 */
import { StyleSheet } from 'react-native';

import { buildOnce, type Theme } from '@/theme';

export const getStyles = buildOnce(({ spacing }: Theme) =>
  StyleSheet.create({ tabs: { alignItems: 'center', marginTop: spacing.md } }),
);
