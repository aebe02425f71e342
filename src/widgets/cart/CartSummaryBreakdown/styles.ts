import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

const CHEVRON_AREA = 20;

export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) => {
  const ink = { color: colors.text };
  return StyleSheet.create({
    breakdown: { gap: spacing.xl, paddingTop: spacing.xl },
    title: { ...typography.h6Medium, ...ink },
    heading: { ...typography.paragraphBodySmallBold, ...ink },
    text: { ...typography.paragraphBodySmallRegular, ...ink },
    strongText: { ...typography.paragraphBodySmallMedium, ...ink },
    divider: { height: 0.5, marginTop: spacing.sm, backgroundColor: ColorPalette.darkBlue100 },

    // As tall as the touch area of the chevron.
    dropdown: { flexDirection: 'row', alignItems: 'center', gap: spacing.md, minHeight: 44 },
    dropdownLine: { flex: 1 },
    price: { paddingLeft: spacing.md, paddingRight: CHEVRON_AREA, paddingBottom: spacing.md },
    subtotal: { paddingRight: CHEVRON_AREA, paddingVertical: spacing.md },
  });
});
