import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

export const getStyles = buildOnce(({ spacing }: Theme) =>
  StyleSheet.create({
    card: { width: '100%', borderRadius: 10, backgroundColor: ColorPalette.white },
    flight: { gap: spacing.md, paddingVertical: spacing.lg, paddingHorizontal: 20 },
    rule: { height: 0.5, marginHorizontal: spacing.lg, backgroundColor: ColorPalette.darkBlue100 },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: spacing.md,
    },
    block: { flexShrink: 1, height: 20, borderRadius: 5, backgroundColor: ColorPalette.darkBlue50 },
    names: { width: 131 },
    status: { width: 96 },
    station: { width: 112 },
    time: { width: 86, height: 13 },
  }),
);
