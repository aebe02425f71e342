import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

export const CARD_RADIUS = 10;
export const PICTURE_HEIGHT = 155;

export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) => {
  const text = { ...typography.paragraphBodySmallRegular, color: colors.text };
  return StyleSheet.create({
    card: { borderRadius: CARD_RADIUS, backgroundColor: ColorPalette.white },
    pressed: { opacity: 0.7 },
    picture: {
      height: PICTURE_HEIGHT,
      borderTopLeftRadius: CARD_RADIUS,
      borderTopRightRadius: CARD_RADIUS,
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

    bottom: { minHeight: 94, justifyContent: 'center', paddingVertical: spacing.lg },
    text,
    spinner: { transform: [{ scale: 2 }] },

    dateRow: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: spacing.md,
      paddingLeft: 20,
    },
    tripRow: { flexDirection: 'row', alignItems: 'center', gap: spacing.md, paddingHorizontal: 20 },
    tripTexts: { flex: 1 },
    destination: { ...typography.paragraphBodyLargeMedium, color: colors.text },

    error: { flexDirection: 'row', gap: spacing.md, paddingHorizontal: 20 },
    errorText: { flexShrink: 1 },
    retry: {
      minHeight: 44,
      justifyContent: 'center',
      marginTop: -spacing.lg,
      paddingLeft: 20 + 18 + spacing.md,
      paddingRight: 20,
    },
    retryText: { ...typography.hyperlinkRegularText },
  });
});
