/*
 * Sets the fixed width of the boarding pass card and builds the style sheet for its two halves.
 * The theme passed to getStyles supplies spacing and typography, while the colors come straight
 * from ColorPalette and so do not depend on that theme. A few small style fragments are defined
 * first and spread into several entries.
 */
import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

/**
 * The index of this folder exports it too, so code outside can lay out around the card. With a
 * padding of 20 on both sides, the content of each half is 320 - 40 = 280 wide.
 */
export const BOARDING_PASS_WIDTH = 320;

/**
 * The flight half rounds the top corners and the passenger half the bottom ones. Both need the
 * same value for the card to look like one shape.
 */
const RADIUS = 10;

export const getStyles = buildOnce(({ spacing, typography }: Theme) => {
  // Spread after the typography, so that this color wins over one that the typography may set.
  const value = { color: ColorPalette.white };
  // Also the base of flightNumber, so a change here affects both.
  const caption = { ...typography.paragraphBodyExtraSmallRegular, color: ColorPalette.darkBlue100 };
  // Shared by the horizontal rule, which adds a height, and the vertical factRule, which adds a
  // width.
  const line = { backgroundColor: ColorPalette.darkBlue400 };
  // The sizes of the barcode belong together: barcodeBox is 157 wide with a padding of 5, which
  // leaves 147, exactly the width of the barcode. Its minimum height of 188 leaves 178 inside, so
  // 31 remain below the barcode for the numbers.
  return StyleSheet.create({
    card: { width: BOARDING_PASS_WIDTH },
    caption,

    flight: {
      gap: spacing.md,
      padding: 20,
      borderTopLeftRadius: RADIUS,
      borderTopRightRadius: RADIUS,
      backgroundColor: ColorPalette.darkBlue900,
    },
    header: { flexDirection: 'row', justifyContent: 'space-between', gap: spacing.md },
    day: { ...typography.paragraphBodySmallMedium, ...value, textAlign: 'right' },
    flightNumber: { ...caption, textAlign: 'right' },

    route: { flexDirection: 'row', gap: spacing.sm },
    plane: { marginTop: 9 },
    station: { flex: 1 },
    code: { ...typography.h1Medium, ...value },
    city: { ...typography.paragraphBodySmallRegular, ...value },
    // Keeps both times in line, even if only one of the cities takes two lines.
    time: { ...typography.paragraphBodyLargeMedium, ...value, marginTop: 'auto' },
    // If there are two times, they may extend below the icon of the plane, because large text needs that space.
    timeBesideReplaced: { marginRight: -56 },
    replacedTime: {
      ...typography.paragraphBodySmallRegular,
      color: ColorPalette.darkBlue100,
      textDecorationLine: 'line-through',
    },

    rule: { ...line, height: 0.5 },
    facts: { flexDirection: 'row', gap: spacing.md },
    factRule: { ...line, width: 0.5 },
    fact: { flexGrow: 1 },
    factValue: { ...typography.paragraphBodyLargeMedium, ...value },

    passenger: {
      padding: 20,
      borderBottomLeftRadius: RADIUS,
      borderBottomRightRadius: RADIUS,
      backgroundColor: ColorPalette.darkBlue800,
    },
    name: { flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing.md },
    nameOfAdult: { paddingVertical: spacing.sm },
    fullName: { ...typography.paragraphBodyLargeMedium, ...value },
    fare: { ...typography.paragraphBodySmallRegular, ...value, lineHeight: 27 },
    infant: {
      ...typography.paragraphBodyExtraSmallMedium,
      alignSelf: 'flex-start',
      paddingHorizontal: spacing.sm,
      borderRadius: 3,
      backgroundColor: ColorPalette.yellow400,
      color: ColorPalette.darkBlue900,
    },
    marks: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.lg,
      minHeight: 30,
      marginBottom: spacing.md,
    },
    mark: { ...typography.paragraphBodySmallMedium, ...value },

    barcodeBox: {
      alignSelf: 'center',
      justifyContent: 'space-between',
      width: 157,
      minHeight: 188,
      padding: 5,
      borderRadius: 5,
      backgroundColor: ColorPalette.white,
    },
    barcode: { width: 147, height: 147 },
    numbers: {
      flexDirection: 'row',
      justifyContent: 'space-between',
      marginTop: 'auto',
      paddingHorizontal: spacing.sm,
    },
    number: { ...typography.paragraphBodyExtraSmallMedium, color: ColorPalette.darkBlue900 },
    wallet: { alignSelf: 'center', marginTop: spacing.xl },
  });
});
