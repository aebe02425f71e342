import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

export const getStyles = buildOnce(({ typography }: Theme) =>
  StyleSheet.create({
    subtitle: {
      ...typography.paragraphBodySmallRegular,
      paddingHorizontal: 46,
      color: ColorPalette.white,
      textAlign: 'center',
    },
  }),
);
