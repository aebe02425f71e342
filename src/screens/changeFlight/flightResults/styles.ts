import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

const SIDE = 20;

export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: ColorPalette.white },
    content: { paddingBottom: spacing.xxl },
    message: { marginHorizontal: SIDE, marginTop: spacing.xl },
    noFlights: { marginTop: spacing.xxl },

    section: { gap: spacing.xl, marginHorizontal: SIDE, marginTop: spacing.xxl },
    heading: { ...typography.h6Medium, color: colors.text },
  }),
);
