import { StyleSheet } from 'react-native';

import { buildOnce, type Theme } from '@/theme';

export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    title: {
      ...typography.paragraphBodyLargeMedium,
      width: '100%',
      marginBottom: spacing.xl,
      color: colors.brand,
      textAlign: 'center',
    },
    text: {
      ...typography.paragraphBodyRegularRegular,
      width: '100%',
      marginBottom: spacing.xl,
      color: colors.text,
      textAlign: 'left',
    },
    linkedText: { width: '100%' },
    link: { ...typography.paragraphBodyRegularBold, textDecorationLine: 'underline' },
  }),
);

export const getButtonStyles = buildOnce(({ spacing }: Theme, isHorizontal: boolean) =>
  StyleSheet.create({
    buttons: {
      flexDirection: isHorizontal ? 'row' : 'column',
      justifyContent: 'center',
      alignItems: 'center',
      gap: spacing.xl,
      // With large text, the buttons wrap. Without the negative margin, even two buttons of the smallest width would not fit.
      flexWrap: isHorizontal ? 'wrap' : 'nowrap',
      marginHorizontal: isHorizontal ? -spacing.xs : 0,
    },
    button: { minWidth: 110, flexGrow: isHorizontal ? 1 : 0 },
  }),
);
