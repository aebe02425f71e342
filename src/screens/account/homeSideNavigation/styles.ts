/*
 * Builds the styles of the side navigation and its menu rows from the theme's colours, spacing and
 * typography.
 */
import { StyleSheet } from 'react-native';

import { withOpacity } from '@/model/utilities';
import { buildOnce, ColorPalette, type Theme } from '@/theme';

/**
 * `flexShrink: 1` lets a long row text wrap beside its icon instead of running past the edge, and
 * `minHeight` rather than a fixed height lets such a row grow beyond 44. The backdrop fills its
 * parent in a dark blue of 0.7 opacity, so what lies behind still shows through.
 */
export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    screen: { flex: 1 },
    backdrop: {
      ...StyleSheet.absoluteFill,
      backgroundColor: withOpacity(ColorPalette.darkBlue900, 0.7),
    },
    panel: { flex: 1, maxWidth: '100%', backgroundColor: ColorPalette.white },
    close: { alignSelf: 'flex-start', padding: spacing.xl },
    menu: { gap: spacing.xxl, paddingHorizontal: spacing.xl, paddingBottom: spacing.xxl },
    title: { ...typography.h3Medium, color: colors.text },
    version: { ...typography.paragraphBodyExtraSmallRegular, color: ColorPalette.grey700 },

    section: { gap: spacing.sm },
    sectionTitle: { ...typography.paragraphBodyLargeMedium, color: colors.text },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.lg,
      minHeight: 44,
      paddingVertical: spacing.sm, // separates rows whose texts have two lines
    },
    rowPressed: { opacity: 0.5 },
    rowText: { ...typography.paragraphBodyRegularRegular, flexShrink: 1, color: colors.text },
  }),
);
