import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) => {
  const ink = { color: colors.text };
  return StyleSheet.create({
    page: { flex: 1, backgroundColor: ColorPalette.grey50 },
    section: { gap: spacing.xl, paddingHorizontal: 20, paddingVertical: spacing.xxl },
    heading: { ...typography.paragraphBodyRegularMedium, ...ink },
    cards: { flexDirection: 'row', alignSelf: 'flex-start', gap: spacing.md },
    divider: { height: 0.5, marginHorizontal: 20, backgroundColor: ColorPalette.darkBlue100 },
  });
});
