/*
 * Builds the notifications page's styles from the theme; `flexGrow` lets the empty state fill the
 * scroll view and be centred, yet still scroll if its content is taller.
 */
import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.background },
    list: { paddingHorizontal: 20, paddingBottom: spacing.xxxl },
    heading: {
      ...typography.singleLineTextBodyExtraSmallRegular,
      marginTop: spacing.xl,
      color: ColorPalette.darkBlue500,
    },
    item: { marginTop: spacing.xl },
    empty: { flexGrow: 1, justifyContent: 'center', paddingBottom: spacing.xxxl },
  }),
);
