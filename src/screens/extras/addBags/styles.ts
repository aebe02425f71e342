/*
 * Builds the styles that the parts of the bags screen share, from the theme.
 */
import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) => {
  const ink = { color: colors.text };
  // Without the const assertion the values would widen to string, and the styles that spread this
  // row would no longer type-check.
  const row = { flexDirection: 'row', alignItems: 'center' } as const;
  // The menu and the fare line wrap, so long translations move to a new line. A menu item stays at
  // least 44 high.
  return StyleSheet.create({
    screen: { flex: 1, backgroundColor: ColorPalette.grey25 },
    page: { flex: 1 },
    content: { gap: spacing.xl, paddingHorizontal: 20, paddingVertical: spacing.xl },

    menu: { ...row, flexWrap: 'wrap', columnGap: spacing.xxl },
    menuItem: { ...row, gap: spacing.md, maxWidth: '100%', minHeight: 44 },
    menuText: { ...typography.paragraphBodySmallMedium, ...ink, flexShrink: 1 },

    heading: { ...typography.paragraphBodyLargeMedium, ...ink },
    fareLine: { ...row, flexWrap: 'wrap', gap: spacing.md },
  });
});
