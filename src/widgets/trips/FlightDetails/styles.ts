import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

/** The space above and below a layover. */
const LAYOVER_GAP = 24;

export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) => {
  const text = { ...typography.paragraphBodySmallRegular, color: colors.text };
  return StyleSheet.create({
    panel: { backgroundColor: ColorPalette.white },
    content: { paddingBottom: spacing.xxl },

    header: { alignItems: 'center', gap: spacing.sm, padding: 20 },
    title: { ...typography.paragraphBodyLargeMedium, color: colors.text, textAlign: 'center' },
    headerText: { ...text, textAlign: 'center' },
    duration: {
      justifyContent: 'center',
      minHeight: 28,
      marginTop: spacing.sm,
      paddingHorizontal: spacing.xl,
      borderRadius: 20,
      backgroundColor: ColorPalette.darkBlue50,
    },
    durationText: { ...typography.paragraphBodyExtraSmallMedium, color: colors.text },

    segment: { flexDirection: 'row', gap: 20, paddingLeft: 20 },
    lastSegment: { paddingBottom: 34 },
    segmentDetails: { flex: 1, gap: 20, paddingRight: 24 },
    afterLayover: { paddingTop: LAYOVER_GAP },
    beforeLayover: { paddingBottom: LAYOVER_GAP },
    // Moves the badge to the edge of the panel.
    statusRow: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'flex-end',
      alignItems: 'flex-start',
      gap: spacing.md,
      marginRight: -24,
    },

    route: { alignItems: 'center', width: 20 },
    routeLine: { flex: 1, width: 1.5, backgroundColor: colors.brand },
    routeMarker: {
      width: 10,
      height: 10,
      borderWidth: 1.5,
      borderRadius: 5,
      borderColor: colors.brand,
    },

    text,
    time: { ...typography.paragraphBodyLargeBold, color: colors.text },
    dayShift: { ...typography.paragraphBodySmallMedium },
    struck: { textDecorationLine: 'line-through' },
    replacedTime: {
      ...typography.paragraphBodySmallRegular,
      color: ColorPalette.darkBlue400,
    },
    notice: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm, paddingTop: spacing.sm },
    noticeText: {
      ...typography.paragraphBodySmallRegular,
      flexShrink: 1,
      color: ColorPalette.red700,
    },

    layover: {
      justifyContent: 'center',
      minHeight: 32,
      marginRight: 32,
      paddingLeft: 36,
      borderTopRightRadius: 20,
      borderBottomRightRadius: 20,
      backgroundColor: ColorPalette.darkBlue50,
    },
    viewFares: {
      padding: 20,
      borderTopWidth: 0.5,
      borderTopColor: ColorPalette.darkBlue200,
    },
  });
});
