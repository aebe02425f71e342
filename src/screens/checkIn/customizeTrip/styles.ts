import { StyleSheet } from 'react-native';

import { buildOnce, type Theme } from '@/theme';

export const getStyles = buildOnce(({ spacing }: Theme) =>
  StyleSheet.create({
    passenger: { gap: spacing.lg },
    /** As wide as the window, like the one above the other steps. */
    passengerBar: { marginHorizontal: -20 },
  }),
);
