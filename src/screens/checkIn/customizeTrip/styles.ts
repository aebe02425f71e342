import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

export const getStyles = buildOnce(({ spacing }: Theme) =>
  StyleSheet.create({
    divider: { height: 1, backgroundColor: ColorPalette.darkBlue50 },
    passenger: { gap: spacing.lg },
    /** As wide as the window, like the passenger's name on the other steps. */
    passengerBar: { marginHorizontal: -20 },
  }),
);
