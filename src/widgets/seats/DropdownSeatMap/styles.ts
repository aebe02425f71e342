/*
 * Holds two style sheets, one for the panel on its tinted backdrop and one for a single flight
 * line. The panel and the list can both shrink, so a long list scrolls while the header and the
 * button below it stay on screen.
 */
import { StyleSheet } from 'react-native';

import { APP_BAR_HEIGHT } from '@/components';
import { withOpacity } from '@/model/utilities';
import { buildOnce, ColorPalette, type Theme } from '@/theme';

/**
 * `close` is positioned absolutely, so the icon takes no width from the title, which stays centred
 * in the whole header.
 */
export const getStyles = buildOnce(({ colors, spacing, typography }: Theme, topInset: number) =>
  StyleSheet.create({
    backdrop: {
      ...StyleSheet.absoluteFill,
      backgroundColor: withOpacity(colors.brand, 0.7),
    },
    panel: {
      flexShrink: 1,
      gap: spacing.xl,
      paddingTop: topInset,
      paddingHorizontal: spacing.xl,
      paddingBottom: spacing.xxl,
      backgroundColor: ColorPalette.white,
    },
    header: { minHeight: APP_BAR_HEIGHT, justifyContent: 'center' },
    title: { ...typography.paragraphBodyLargeMedium, color: colors.brand, textAlign: 'center' },
    close: { position: 'absolute', right: 0 },
    list: { flexShrink: 1 },
    flights: { gap: spacing.sm },
  }),
);

/**
 * `texts` fills the rest of the line, so a long route wraps instead of running out of it.
 */
export const getLineStyles = buildOnce(({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    line: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.lg,
      padding: spacing.lg,
      borderRadius: 8,
    },
    selected: { backgroundColor: ColorPalette.grey100 },
    texts: { flex: 1 },
    flight: { ...typography.paragraphBodyRegularMedium, color: colors.brand },
    route: { ...typography.paragraphBodySmallRegular, color: colors.brand },
  }),
);
