import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: ColorPalette.grey25 },
    page: { flex: 1 },
    content: { gap: spacing.xl, paddingHorizontal: 20, paddingVertical: spacing.xl },
    text: { ...typography.paragraphBodyRegularRegular, color: colors.text },
  }),
);
