/*
 * Styles shared by the sign-up frame and the forms inside it.
 */
import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

/**
 * `page` also supplies the colour of the app bar, so keep its `backgroundColor`. `text` and `link`
 * are for the steps' own content.
 */
export const getStepStyles = buildOnce(({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    page: { backgroundColor: colors.background },
    content: { gap: spacing.xl, padding: 20 },
    stepLabel: { ...typography.paragraphBodySmallRegular, color: ColorPalette.darkBlue500 },
    title: { ...typography.h3Medium, color: colors.text },
    text: { ...typography.paragraphBodySmallRegular, color: colors.text },
    link: typography.hyperlinkRegularText,
  }),
);
