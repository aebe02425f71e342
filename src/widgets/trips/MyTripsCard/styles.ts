/*
 * Builds the style sheet of a trip card from the theme: a picture on top, a badge pinned to the
 * top right corner, and rows for the date, the trip and an error with its retry action. Gaps and
 * fonts follow the theme, while sizes such as the picture's height of 155 are fixed.
 */
import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

/**
 * Shared by the card and the two top corners of the picture. The card does not clip its children,
 * so a picture with a smaller radius would stick out of the card's rounded corners.
 */
const RADIUS = 10;

/**
 * The badge may take up to 90% of the width, and its text can shrink, so a long text stays inside
 * it.
 */
export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    card: { borderRadius: RADIUS, backgroundColor: ColorPalette.white },
    picture: {
      height: 155,
      borderTopLeftRadius: RADIUS,
      borderTopRightRadius: RADIUS,
      overflow: 'hidden',
    },
    badge: {
      position: 'absolute',
      top: spacing.lg,
      right: spacing.lg,
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.sm,
      maxWidth: '90%',
      paddingVertical: spacing.xs,
      paddingLeft: spacing.sm,
      paddingRight: 10,
      borderRadius: 20,
      backgroundColor: ColorPalette.white,
    },
    badgeText: {
      ...typography.paragraphBodyExtraSmallMedium,
      flexShrink: 1,
      color: colors.brand,
    },

    bottom: { paddingVertical: spacing.lg },
    text: { ...typography.paragraphBodySmallRegular, color: colors.text },
    // As tall as the status badge, which replaces the spinner.
    dateRow: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'flex-end',
      alignItems: 'center',
      gap: spacing.md,
      minHeight: 24,
    },
    date: { paddingLeft: 20 },
    spinner: { marginRight: 20 },
    tripRow: { flexDirection: 'row', alignItems: 'center', gap: spacing.md, paddingHorizontal: 20 },
    tripTexts: { flex: 1 },
    destination: { ...typography.paragraphBodyLargeMedium, color: colors.text },

    error: { flexDirection: 'row', gap: spacing.md, paddingTop: spacing.md, paddingHorizontal: 20 },
    errorText: { flexShrink: 1 },
    // Follows directly below the text of the error.
    retry: { marginTop: -spacing.md, paddingBottom: 20, paddingHorizontal: 20 },
  }),
);
