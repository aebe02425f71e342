import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

const RADIUS = 16;
const rounded = { borderTopLeftRadius: RADIUS, borderTopRightRadius: RADIUS };
const wholeLine = { flexBasis: '100%' } as const;

export const getStyles = buildOnce(({ spacing }: Theme) =>
  StyleSheet.create({
    column: { flexShrink: 1 },

    drawer: { flexShrink: 1 },
    // Extends behind the bar. Otherwise, the page would be visible beside the bar's round corners.
    panel: {
      ...rounded,
      flex: 1,
      marginBottom: -RADIUS,
      paddingBottom: RADIUS,
      backgroundColor: ColorPalette.white,
    },
    content: { paddingTop: spacing.md },

    bar: { paddingHorizontal: 20, backgroundColor: ColorPalette.white },
    roundedBar: { ...rounded, paddingTop: spacing.md },
    row: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      columnGap: spacing.md,
      rowGap: spacing.lg,
      paddingTop: spacing.lg,
    },
    divider: { alignSelf: 'stretch', width: 0.5, backgroundColor: ColorPalette.darkBlue100 },
    button: { flexGrow: 0, alignSelf: 'flex-end', marginLeft: 'auto' },
    paymentButton: wholeLine,
  }),
);

export const getTotalStyles = buildOnce(
  ({ colors, spacing, typography }: Theme, isOnPaymentPage: boolean) => {
    const ink = { color: colors.text };
    const smallText = { ...typography.paragraphBodyExtraSmallRegular, ...ink };
    const shared = StyleSheet.create({
      credit: { color: colors.success },
      currency: { ...typography.paragraphBodyExtraSmallRegular, letterSpacing: 1 },
      points: smallText,
      changeFees: { ...typography.paragraphBodySmallRegularItalic, ...ink },
    });
    const layout = isOnPaymentPage
      ? StyleSheet.create({
          total: {
            ...wholeLine,
            flexDirection: 'row',
            flexWrap: 'wrap',
            alignItems: 'baseline',
            columnGap: spacing.md,
          },
          title: { ...typography.paragraphBodyRegularMedium, ...ink },
          amounts: { alignItems: 'flex-end', marginLeft: 'auto' },
          amount: { ...typography.paragraphBodyLargeBold, ...ink },
        })
      : StyleSheet.create({
          total: {},
          title: smallText,
          amounts: {},
          amount: { ...typography.h5Bold, ...ink },
        });
    return { ...shared, ...layout };
  },
);
