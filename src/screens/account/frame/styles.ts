/*
 * Holds the styles that the account page and its small parts share. The bottom padding of `footer`
 * is missing here because `AccountPage` derives it from the safe area of the device, with a
 * minimum of 20.
 */
import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    page: { backgroundColor: colors.background },
    content: { gap: spacing.xl, padding: 20 },
    footer: { backgroundColor: ColorPalette.white, paddingHorizontal: 20, paddingTop: spacing.xl },
    edit: { alignSelf: 'flex-end' },
    label: {
      ...typography.singleLineTextBodyExtraSmallRegular,
      lineHeight: 14, // A lower line would cut off the accent of "État" on iPhones.
      color: ColorPalette.darkBlue500,
    },
    dots: { color: colors.brand, fontSize: 10, lineHeight: 24 },
    value: { ...typography.paragraphBodyRegularRegular, color: colors.brand },
  }),
);
