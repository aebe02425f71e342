/*
 * Builds the styles for an edit button, a field label and a password, with the password's colour
 * taken from the theme.
 */
import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

export const getStyles = buildOnce(({ colors, typography }: Theme) =>
  StyleSheet.create({
    edit: { alignSelf: 'flex-end' },
    label: { ...typography.singleLineTextBodyExtraSmallRegular, color: ColorPalette.darkBlue500 },
    password: { color: colors.brand, fontSize: 10, lineHeight: 24 },
  }),
);
