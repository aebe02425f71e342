import { StyleSheet } from 'react-native';

import { buildOnce, type Theme } from '@/theme';

export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing.xxxl },
    tab: { alignItems: 'center', minHeight: 44, paddingVertical: spacing.md },
    title: {
      ...typography.singleLineTextBodyRegularRegular,
      lineHeight: 20,
      color: colors.brand,
    },
    selectedTitle: { fontFamily: typography.singleLineTextBodyRegularBold.fontFamily },
    underline: { width: 30, height: 2, marginTop: spacing.sm, backgroundColor: colors.brand },
  }),
);
