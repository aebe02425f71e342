/*
 * Builds the styles of the baggage page: the row of tabs with a line below it, and the guidelines
 * underneath. The tabs share the width equally, however long their texts are.
 */
import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) => {
  // Spread after the typography so that this colour wins. `selectedTabText` and `link` go without
  // it: the first is laid over `tabText`, and the second keeps to its typography.
  const text = { color: colors.text };
  return StyleSheet.create({
    screen: { flex: 1, backgroundColor: ColorPalette.white },

    tabs: {
      flexDirection: 'row',
      gap: spacing.md,
      paddingVertical: spacing.xl,
      paddingHorizontal: 20,
      borderBottomWidth: 1,
      borderColor: ColorPalette.grey300,
    },
    tab: { flex: 1, alignItems: 'center', gap: spacing.md },
    tabText: { ...typography.paragraphBodySmallRegular, ...text, textAlign: 'center' },
    selectedTabText: typography.paragraphBodySmallMedium,

    guidelines: { gap: spacing.xl, paddingVertical: spacing.xxl, paddingHorizontal: 20 },
    title: { ...typography.h5Medium, ...text },
    picture: { alignSelf: 'center' },
    rule: { gap: spacing.sm },
    ruleTitle: { ...typography.paragraphBodyRegularMedium, ...text },
    text: { ...typography.paragraphBodyRegularRegular, ...text },
    link: typography.hyperlinkLargeText,
  });
});
