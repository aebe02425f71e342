import { StyleSheet } from 'react-native';

import { buildOnce, FontFamily, type Theme } from '@/theme';

export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    blocks: { gap: spacing.md },
    body: { ...typography.paragraphBodyRegularRegular, color: colors.text },
    heading: { fontFamily: FontFamily.Medium, marginTop: spacing.sm },
    strong: { fontFamily: FontFamily.Medium },
    emphasis: { fontFamily: FontFamily.Italic },
    link: typography.hyperlinkLargeText,
    listItem: { flexDirection: 'row', gap: spacing.md },
    itemText: { flex: 1 },
  }),
);
