/*
 * Lays out the card with the tier at the top and the number row at the bottom, pushed apart by
 * `space-between`. The badge is positioned absolutely and takes no part in that, and `overflow:
 * 'hidden'` clips the background picture to the rounded corners.
 */
import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

export const getStyles = buildOnce(({ spacing, typography }: Theme) => {
  // Spread first where it is used, so that the `lineHeight` of 15 in `wayfarerText` wins over the
  // typography.
  const smallText = { ...typography.paragraphBodyExtraSmallMedium, color: ColorPalette.white };
  return StyleSheet.create({
    card: { width: '100%', justifyContent: 'space-between', borderRadius: 30, overflow: 'hidden' },

    tier: { alignItems: 'flex-start', paddingTop: 20, paddingLeft: 20 },
    level: { ...smallText, letterSpacing: 1.92 },

    wayfarer: {
      position: 'absolute',
      top: spacing.lg,
      right: 0,
      alignItems: 'center',
      width: 110,
      minHeight: 85,
      paddingTop: spacing.md,
    },
    wayfarerBadge: { position: 'absolute', top: 0 },
    wayfarerText: { ...smallText, lineHeight: 15, textAlign: 'center' },

    numberRow: {
      flexDirection: 'row',
      alignItems: 'center',
      alignSelf: 'flex-start',
      gap: spacing.lg,
      padding: 20,
    },
    number: { ...typography.paragraphBodyLargeMedium, color: ColorPalette.white },
  });
});
