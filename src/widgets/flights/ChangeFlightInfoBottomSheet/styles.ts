import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    points: { gap: spacing.xl, padding: 20 },
    rules: { gap: spacing.xl },
    point: { flexDirection: 'row', gap: spacing.md },
    text: { ...typography.paragraphBodySmallRegular, color: colors.text },
    callCentre: { flex: 1 },
    phoneNumber: { ...typography.paragraphBodySmallBold, color: ColorPalette.lightBlue700 },
  }),
);
