import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    section: { gap: spacing.xl },
    advisory: { ...typography.paragraphBodySmallRegular, color: colors.text },
    link: { ...typography.paragraphBodySmallBold, color: ColorPalette.lightBlue700 },
    options: { gap: spacing.lg },
    question: { ...typography.paragraphBodyRegularMedium, color: colors.text },
  }),
);
