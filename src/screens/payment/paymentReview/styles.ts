import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

const SIDE = 20;
/** The single prices have a chevron of this width beside them. The subtotal below leaves the same space free. */
const CHEVRON_AREA = 20;

export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) => {
  const ink = { color: colors.text };
  return StyleSheet.create({
    screen: { flex: 1, backgroundColor: ColorPalette.grey50 },
    content: { paddingBottom: spacing.xxl },
    message: { marginHorizontal: SIDE, marginTop: spacing.xl },
    link: typography.hyperlinkRegularText,

    category: { gap: spacing.xl, paddingVertical: spacing.xxl },
    divided: { borderTopWidth: 0.5, borderColor: ColorPalette.darkBlue100 },
    flight: { marginHorizontal: SIDE },
    headingLine: {
      flexDirection: 'row',
      justifyContent: 'space-between',
      columnGap: spacing.md,
      marginHorizontal: SIDE,
      paddingBottom: spacing.sm,
      borderBottomWidth: 0.5,
      borderColor: ColorPalette.darkBlue100,
    },
    heading: { ...typography.paragraphBodyRegularBold, ...ink },
    headingTitle: { flexShrink: 1 },
    strongText: { ...typography.paragraphBodySmallBold, ...ink },
    points: { ...typography.paragraphBodySmallRegular, color: ColorPalette.darkBlue500 },
    subtotal: {
      marginLeft: SIDE,
      marginRight: SIDE + CHEVRON_AREA,
      paddingTop: spacing.md,
    },

    terms: { marginHorizontal: SIDE, borderRadius: 10, backgroundColor: ColorPalette.lightBlue50 },
    term: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.lg,
      minHeight: 44,
      marginHorizontal: spacing.xl,
      paddingVertical: spacing.lg,
    },
    termTitle: { ...typography.paragraphBodyRegularMedium, ...ink, flex: 1 },
    agreement: { marginHorizontal: SIDE },

    sheet: { padding: SIDE },
  });
});
