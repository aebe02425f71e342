import { StyleSheet } from 'react-native';

import { withMinimumTouchArea } from '@/components';
import { buildOnce, type Theme } from '@/theme';

export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) => {
  const ink = { color: colors.brand };
  return StyleSheet.create({
    column: { alignItems: 'flex-start', gap: spacing.sm },
    toggle: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.md,
      ...withMinimumTouchArea(44, 18),
    },
    text: { ...typography.paragraphBodyExtraSmallRegular, ...ink },
    titleExpanded: { ...typography.paragraphBodyExtraSmallMedium, ...ink },
    icons: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.md },
    amenity: { flexDirection: 'row', gap: spacing.md },
    amenityTexts: { flexShrink: 1, paddingTop: 3 },
    footnoteNumber: { ...typography.singleLineTextBodyFinePrintRegular, ...ink },
    footnote: {
      ...typography.paragraphCapitalizedSmall,
      textTransform: 'none',
      color: colors.input,
    },
  });
});
