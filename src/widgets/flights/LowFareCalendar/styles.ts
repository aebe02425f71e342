import { StyleSheet } from 'react-native';

import { LanguageCode } from '@/model/enumerations';
import { buildOnce, ColorPalette, type Theme } from '@/theme';

/** All days have the same width, because the list calculates their positions from it. French prices need more space. */
export const DAY_WIDTHS = { [LanguageCode.EN]: 109, [LanguageCode.FR]: 144 };
export const GAP = 8;

export const getStyles = buildOnce(({ spacing, typography }: Theme) =>
  StyleSheet.create({
    days: { paddingHorizontal: GAP / 2 },
    cell: { paddingHorizontal: GAP / 2 },
    day: {
      flexGrow: 1,
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.xs,
      minHeight: 56,
      padding: spacing.sm,
      borderRadius: 8,
      backgroundColor: ColorPalette.coolBlue200,
    },
    disabledDay: { backgroundColor: ColorPalette.darkBlue50 },
    selectedDay: { backgroundColor: ColorPalette.darkBlue900 },
    date: {
      ...typography.paragraphBodyExtraSmallRegular,
      textAlign: 'center',
      color: ColorPalette.darkBlue900,
    },
    fare: {
      ...typography.paragraphBodySmallBold,
      textAlign: 'center',
      color: ColorPalette.darkBlue900,
    },
    textOfSelected: { color: ColorPalette.white },
  }),
);
