import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

export const getStyles = buildOnce(({ spacing, typography }: Theme) => {
  const text = { color: ColorPalette.white, textAlign: 'center', paddingHorizontal: 46 } as const;
  return StyleSheet.create({
    page: { flex: 1, backgroundColor: ColorPalette.darkBlue600 },
    content: { alignItems: 'center', gap: spacing.xxl, paddingVertical: 96 },
    title: { ...typography.h1Regular, ...text, paddingHorizontal: spacing.xl },
    subtitle: { ...typography.paragraphBodySmallRegular, ...text },
  });
});
