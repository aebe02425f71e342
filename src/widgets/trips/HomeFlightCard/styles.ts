import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) => {
  const text = { color: colors.text };
  return StyleSheet.create({
    card: { minHeight: 315, borderRadius: 10, backgroundColor: ColorPalette.white },
    content: { flexGrow: 1, gap: spacing.lg, paddingBottom: 20 },

    header: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'flex-end',
      alignItems: 'flex-start',
      gap: spacing.md,
      paddingTop: 20,
      paddingLeft: 20,
    },
    date: { ...typography.paragraphBodyLargeBold, ...text },
    flightNumbers: { ...typography.paragraphBodySmallRegular, ...text },

    row: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      gap: spacing.md,
      paddingHorizontal: 20,
    },
    plane: { marginTop: 7 },
    half: { flex: 1 },
    atEnd: { textAlign: 'right' },
    code: { ...typography.h1Medium, ...text, lineHeight: 34 },
    city: { ...typography.paragraphBodySmallRegular, ...text },

    time: { ...typography.paragraphBodyLargeMedium, ...text },
    struck: { textDecorationLine: 'line-through' },
    daysLater: { ...typography.paragraphBodySmallMedium, color: colors.brand },
    replacedTime: {
      ...typography.paragraphBodySmallRegular,
      color: ColorPalette.grey600,
      textDecorationLine: 'line-through',
    },

    bottom: {
      flexGrow: 1,
      justifyContent: 'flex-end',
      gap: spacing.md,
      minHeight: 104,
      paddingHorizontal: 20,
    },
    bottomWithNotice: { gap: spacing.xl },
    spinner: { marginVertical: 'auto', transform: [{ scale: 2.4 }] },
    failure: { marginVertical: 'auto' },
  });
});
