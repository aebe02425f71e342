import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: ColorPalette.white },
    content: { gap: spacing.xxl, paddingHorizontal: 20, paddingVertical: spacing.xl },
    desk: { alignSelf: 'center' },
    passengers: { gap: spacing.xl },
    names: { ...typography.paragraphBodyRegularMedium, color: colors.text },
    message: { ...typography.paragraphBodySmallRegular, color: colors.text },
  }),
);
