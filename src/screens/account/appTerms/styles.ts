/*
 * Builds the page background from the theme and the padding around the terms.
 */
import { StyleSheet } from 'react-native';

import { buildOnce, type Theme } from '@/theme';

export const getStyles = buildOnce(({ colors }: Theme) =>
  StyleSheet.create({
    page: { backgroundColor: colors.background },
    terms: { paddingHorizontal: 20, paddingBottom: 20 },
  }),
);
