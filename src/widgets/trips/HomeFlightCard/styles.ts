/*
 * Builds the styles of the home flight card from the theme's spacing. The card and its bottom part
 * have minimum heights, so longer texts can still stretch them. Automatic vertical margins centre
 * the spinner and the failure in the free height.
 */
import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

export const getStyles = buildOnce(({ spacing }: Theme) =>
  StyleSheet.create({
    card: { minHeight: 315, borderRadius: 10, backgroundColor: ColorPalette.white },
    content: { flexGrow: 1, gap: spacing.lg, paddingBottom: 20 },

    row: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      gap: spacing.md,
      paddingHorizontal: 20,
    },
    plane: { marginTop: 7 },
    half: { flex: 1 },

    bottom: {
      flexGrow: 1,
      justifyContent: 'flex-end',
      gap: spacing.md,
      minHeight: 104,
      paddingHorizontal: 20,
    },
    bottomWithNotice: { gap: spacing.xl },
    spinner: { marginVertical: 'auto', transform: [{ scale: 2.4 }] },
    failure: { marginVertical: 'auto' },
  }),
);
