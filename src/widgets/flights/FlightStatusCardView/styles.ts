import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    card: { width: '100%', borderRadius: 10, backgroundColor: ColorPalette.white },
    flight: { gap: spacing.lg, paddingVertical: spacing.lg },
    // There is no padding on the right, because the badge touches the edge of the card.
    header: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'flex-end',
      alignItems: 'flex-start',
      rowGap: spacing.md,
      paddingLeft: 20,
    },
    names: { flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing.md, paddingRight: 20 },
    flightIds: { ...typography.paragraphBodySmallMedium, color: colors.text },
    trip: { ...typography.paragraphBodySmallRegular, color: colors.text },
    times: { paddingHorizontal: 20 },
    rule: { height: 0.5, marginHorizontal: spacing.lg, backgroundColor: ColorPalette.darkBlue100 },
  }),
);
