import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

const MY_TRIP_CARD_GAP = 20;

export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background },
    page: { flex: 1 },
    loading: { padding: 20 },

    list: { paddingTop: 20, paddingHorizontal: 20 },
    item: { marginBottom: MY_TRIP_CARD_GAP },
    footer: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: spacing.md,
      paddingVertical: spacing.lg,
      paddingHorizontal: 20,
      backgroundColor: ColorPalette.white,
    },
    footerText: { ...typography.paragraphBodyRegularMedium, color: colors.text },
    footerButton: { flexGrow: 1 },

    noTrips: { flexGrow: 1, gap: spacing.xxxl, paddingVertical: spacing.xxl },
    noTripsButtons: { gap: spacing.xl, marginTop: 'auto', paddingHorizontal: 20 },
  }),
);
