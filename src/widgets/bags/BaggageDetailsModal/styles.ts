import { StyleSheet } from 'react-native';

import { buildOnce, type Theme } from '@/theme';

export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) => {
  const text = { ...typography.paragraphBodyRegularRegular, color: colors.text };
  return StyleSheet.create({
    route: { ...typography.paragraphBodySmallRegular, color: colors.text, textAlign: 'center' },
    title: { ...typography.paragraphBodyLargeMedium, color: colors.text, textAlign: 'center' },
    list: { flexGrow: 0, alignSelf: 'stretch', marginVertical: spacing.xl },
    passenger: { paddingBottom: spacing.lg },
    name: { ...typography.paragraphBodyRegularMedium, color: colors.text },
    line: { flexDirection: 'row', gap: spacing.md, paddingLeft: spacing.md },
    text,
    lineText: { flexShrink: 1 },
  });
});
