/*
 * Builds two text styles from the theme, both in its normal text colour and differing in
 * typography.
 */
import { StyleSheet } from 'react-native';

import { buildOnce, type Theme } from '@/theme';

export const getStyles = buildOnce(({ colors, typography }: Theme) =>
  StyleSheet.create({
    heading: { ...typography.paragraphBodyRegularMedium, color: colors.text },
    rule: { ...typography.paragraphBodyExtraSmallRegular, color: colors.text },
  }),
);
