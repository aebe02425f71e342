import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.md,
      minHeight: 44,
      marginHorizontal: 20,
      paddingVertical: spacing.sm,
    },
    headerLine: { flex: 1 },
    text: { ...typography.paragraphBodySmallRegular, color: colors.text },
    points: { ...typography.paragraphBodySmallRegular, color: ColorPalette.darkBlue500 },
    // The padding on the right aligns the price with that of the header, which has a chevron beside it.
    subItem: { paddingBottom: spacing.md, paddingLeft: 30, paddingRight: 40 },
  }),
);
