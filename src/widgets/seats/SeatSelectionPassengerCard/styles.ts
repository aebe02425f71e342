import { StyleSheet } from 'react-native';

import { withMinimumTouchArea } from '@/components';
import { buildOnce, ColorPalette, type Theme } from '@/theme';

export const getStyles = buildOnce(
  ({ colors, spacing, typography }: Theme, isSelected: boolean, isToBeSeated: boolean) =>
    StyleSheet.create({
      card: {
        gap: spacing.md,
        padding: spacing.lg,
        borderRadius: 4,
        borderWidth: 2,
        borderColor: isSelected ? colors.brand : ColorPalette.grey100,
        backgroundColor: ColorPalette.grey100,
        ...(isToBeSeated && {
          borderColor: ColorPalette.yellow900,
          backgroundColor: ColorPalette.yellow50,
        }),
      },
      row: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.md },
      note: {
        flexDirection: 'row',
        gap: spacing.md,
        padding: spacing.md,
        borderRadius: 4,
        borderWidth: 1,
        borderColor: ColorPalette.darkBlue200,
      },
      noteText: { ...typography.paragraphBodyExtraSmallRegular, flex: 1, color: colors.text },
    }),
);

export const getPartStyles = buildOnce(({ colors, spacing, typography }: Theme) => {
  const ink = { color: ColorPalette.darkBlue850 };
  const smallText = { ...typography.paragraphBodyExtraSmallRegular, color: colors.text };
  return StyleSheet.create({
    passenger: { gap: spacing.xs },
    name: { ...typography.paragraphBodyRegularMedium, color: colors.text },
    type: smallText,
    services: { flexDirection: 'row', gap: spacing.md },

    seat: { alignItems: 'flex-end', gap: spacing.xs, marginLeft: 'auto' },
    missing: { ...smallText, textAlign: 'right' },
    facts: { flexDirection: 'row', gap: spacing.xl },
    fact: { alignItems: 'flex-end' },
    factTitle: {
      ...typography.paragraphCapitalizedSmall,
      textTransform: 'none',
      color: ColorPalette.darkBlue400,
    },
    factValue: { ...typography.paragraphBodyRegularBold, ...ink },
    assigned: { ...smallText, color: ColorPalette.grey700 },
    action: withMinimumTouchArea(44, 18),
    actionText: {
      ...typography.paragraphBodyExtraSmallMedium,
      ...ink,
      textDecorationLine: 'underline',
    },
  });
});
