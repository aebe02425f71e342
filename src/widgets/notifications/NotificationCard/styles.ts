/*
 * Lays out the notification as a row whose texts take the free width and so push the chevron to
 * the right edge. The bar overrides the centred alignment with `stretch` to span the height of the
 * content, and `paddingLeft` overrides the general padding on its side.
 */
import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    card: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.md,
      padding: spacing.lg,
      paddingLeft: spacing.md,
      borderRadius: 8,
      backgroundColor: ColorPalette.steelGrey50,
    },
    pressed: { opacity: 0.2 },
    bar: {
      alignSelf: 'stretch',
      width: 4,
      borderRadius: 8,
      backgroundColor: ColorPalette.red600,
    },
    barOfRead: { backgroundColor: ColorPalette.darkBlue400 },
    texts: { flex: 1, gap: spacing.lg },
    title: { ...typography.paragraphBodySmallMedium, color: colors.text },
    body: { ...typography.paragraphBodySmallRegular, color: colors.text },
  }),
);
