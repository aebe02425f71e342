import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

const RADIUS = 10;

export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    card: { width: '100%', borderRadius: RADIUS, backgroundColor: ColorPalette.white },
    content: { gap: spacing.xl },

    trip: { gap: spacing.lg, paddingHorizontal: 20 },
    route: { flexDirection: 'row', flexWrap: 'wrap', rowGap: spacing.sm },
    // Gets most of the space that the cities leave free.
    connector: { flexGrow: 10, alignSelf: 'flex-end', alignItems: 'center' },
    label: { ...typography.paragraphBodyExtraSmallRegular, color: ColorPalette.darkBlue500 },
    rule: { height: 0.5, backgroundColor: ColorPalette.darkBlue100 },

    // Each time has a line on its left. The frame cuts off the line of the first time in a row.
    timesFrame: { overflow: 'hidden' },
    times: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      rowGap: spacing.md,
      marginLeft: -spacing.md - 1,
    },
    time: {
      flexGrow: 1,
      paddingHorizontal: spacing.md,
      borderLeftWidth: 0.5,
      borderColor: ColorPalette.darkBlue100,
    },
    lastTime: { alignItems: 'flex-end', paddingRight: 0 },

    footer: {
      borderBottomLeftRadius: RADIUS,
      borderBottomRightRadius: RADIUS,
      backgroundColor: ColorPalette.grey100,
    },
    footerRow: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      columnGap: spacing.md,
      rowGap: spacing.xl,
      paddingHorizontal: 20,
      paddingBottom: spacing.xl,
    },
    footerRowAlone: { paddingTop: 14 },
    // Grows with the name of the fare. If the name is long, the confirmation number wraps below it.
    fare: { minWidth: '45%', maxWidth: '100%', alignItems: 'flex-start', gap: spacing.sm },
    confirmation: { gap: spacing.xs },
    confirmationTitle: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
    atEnd: { justifyContent: 'flex-end' },
    // Aligned with the badge of the fare.
    number: {
      ...typography.singleLineTextBodyRegularRegular,
      marginTop: spacing.md,
      color: colors.text,
    },
    partnerNumber: {
      ...typography.paragraphBodySmallRegular,
      color: colors.text,
      textAlign: 'right',
    },

    loadingHeader: {
      flexDirection: 'row',
      justifyContent: 'space-between',
      paddingTop: 20,
      paddingHorizontal: 20,
    },
    loadingRoute: { justifyContent: 'space-between' },
    blocks: { gap: 5 },
    block: { maxWidth: '100%', borderRadius: 7, backgroundColor: ColorPalette.darkBlue50 },
  }),
);
