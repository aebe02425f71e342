import { StyleSheet, type ViewStyle } from 'react-native';

import { buildOnce, type Theme } from '@/theme';

/** The height of the bar, without the phone's status bar above it. */
export const APP_BAR_HEIGHT = 56;
const LARGE_HEIGHT = 84;

export type AppBarSizeVariant = 'Default' | 'Large';
export type IconsAlignment = ViewStyle['justifyContent'];

export const getStyles = buildOnce(
  (
    { spacing }: Theme,
    sizeVariant: AppBarSizeVariant,
    iconsAlignment: IconsAlignment,
    topInset: number,
  ) =>
    StyleSheet.create({
      bar: {
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: iconsAlignment,
        gap: spacing.sm,
        minHeight: topInset + (sizeVariant === 'Large' ? LARGE_HEIGHT : APP_BAR_HEIGHT),
        paddingTop: topInset,
        paddingHorizontal: spacing.xl,
      },
      icons: { flexDirection: 'row', gap: spacing.lg, minWidth: 24 },
    }),
);

export const getIconStyles = buildOnce(({ spacing }: Theme) =>
  StyleSheet.create({
    normal: { marginRight: spacing.xs },
    small: { marginLeft: 6 },
  }),
);
