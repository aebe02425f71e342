/*
 * Builds the styles of a placeholder card, in which coloured blocks stand in for the picture and
 * the texts of a trip.
 */
import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

/**
 * The picture's height of 155 and the radius of 10 match the styles of MyTripsCard, so change them
 * together.
 */
export const getStyles = buildOnce(({ spacing }: Theme) =>
  StyleSheet.create({
    card: { borderRadius: 10, backgroundColor: ColorPalette.white },
    picture: {
      height: 155,
      borderTopLeftRadius: 10,
      borderTopRightRadius: 10,
      backgroundColor: ColorPalette.darkBlue50,
    },
    bottom: { gap: spacing.md, paddingVertical: spacing.lg, paddingHorizontal: 20 },
    row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    texts: { gap: spacing.sm },
    block: { height: 20, borderRadius: 5, backgroundColor: ColorPalette.darkBlue50 },
    date: { width: 118 },
    status: { width: 74 },
    destination: { width: 182 },
    departure: { width: 140 },
  }),
);
