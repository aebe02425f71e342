import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) => {
  const ink = { color: ColorPalette.darkBlue900 };
  return StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.background },
    content: { gap: spacing.xxl, paddingHorizontal: 48, paddingVertical: spacing.xxl },
    mascot: { alignSelf: 'center' },
    heading: { ...typography.h4Medium, ...ink, textAlign: 'center' },
    facts: { gap: spacing.xl },
  });
});
