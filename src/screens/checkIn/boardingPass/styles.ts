import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';
import { BOARDING_PASS_WIDTH } from '@/widgets/trips';

export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background },
    content: { alignItems: 'center', gap: spacing.xl, paddingVertical: spacing.xl },
    notice: { marginHorizontal: 20 },
    failure: { alignSelf: 'stretch', paddingHorizontal: 20 },
    loadingCard: {
      justifyContent: 'center',
      alignItems: 'center',
      gap: spacing.xl,
      width: BOARDING_PASS_WIDTH,
      minHeight: 500,
      padding: 20,
      borderRadius: 10,
      backgroundColor: ColorPalette.darkBlue800,
    },
    loadingText: {
      ...typography.paragraphBodyRegularMedium,
      color: ColorPalette.white,
      textAlign: 'center',
    },
  }),
);
