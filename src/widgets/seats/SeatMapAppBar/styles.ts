/*
 * Styles the title block of the app bar. In `line`, the route can shrink and the items can wrap,
 * while the count keeps its full width.
 */
import { StyleSheet } from 'react-native';

import { buildOnce, type Theme } from '@/theme';

export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) => {
  // Without `as const`, `textAlign` would be typed as any string and not fit the text styles.
  const text = { color: colors.brand, textAlign: 'center' } as const;
  return StyleSheet.create({
    title: { flex: 1 },
    name: { ...typography.paragraphBodyLargeMedium, ...text },
    line: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      justifyContent: 'center',
      columnGap: spacing.sm,
    },
    route: { ...typography.paragraphBodySmallRegular, ...text, flexShrink: 1 },
    count: { ...typography.paragraphBodySmallRegular, ...text },
  });
});
