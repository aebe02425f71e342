import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    panel: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'flex-end',
      paddingTop: 20,
      paddingHorizontal: 20,
      backgroundColor: ColorPalette.coolBlue200,
    },
    // At the edge of the screen, beyond the margin for texts.
    mascot: { marginLeft: 'auto', marginRight: -20 },
    // The button wraps below the text if there is too little room beside it.
    plain: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      gap: spacing.xl,
      padding: 20,
    },
    title: { ...typography.paragraphBodyLargeBold, color: colors.text },
    description: { ...typography.paragraphBodySmallRegular, color: colors.text },
    buttonBelow: { alignItems: 'flex-start', paddingTop: spacing.md, paddingBottom: 20 },
    button: { alignSelf: 'auto' },
  }),
);
