import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    header: {
      flexDirection: 'row',
      justifyContent: 'space-between',
      alignItems: 'center',
      minHeight: 44,
    },
    name: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
    title: {
      ...typography.paragraphBodyRegularMedium,
      flexShrink: 1,
      paddingLeft: spacing.lg,
      color: colors.text,
    },
    chevron: { marginRight: spacing.lg },
    description: {
      ...typography.paragraphBodySmallRegular,
      paddingTop: spacing.md,
      color: colors.text,
    },
    divider: { height: 1, marginTop: spacing.xl, backgroundColor: ColorPalette.darkBlue100 },
  }),
);
