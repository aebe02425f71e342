/*
 * Builds the styles of the link field from the theme and its error flag, which affects only the
 * border colour. The texts take all free width, and that pushes the chevron to the right edge.
 */
import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

export const getStyles = buildOnce(({ colors, spacing, typography }: Theme, hasError: boolean) =>
  StyleSheet.create({
    box: {
      flexDirection: 'row',
      alignItems: 'center',
      minHeight: 48,
      paddingVertical: spacing.sm,
      paddingHorizontal: spacing.lg,
      borderWidth: 1,
      borderRadius: 6,
      borderColor: hasError ? colors.error : ColorPalette.darkBlue200,
      backgroundColor: ColorPalette.white,
    },
    texts: { flex: 1 },
    title: { ...typography.paragraphBodyExtraSmallRegular, color: colors.input },
    value: { ...typography.singleLineTextBodyRegularRegular, lineHeight: 20, color: colors.brand },
  }),
);
