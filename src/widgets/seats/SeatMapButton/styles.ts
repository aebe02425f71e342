/*
 * Turns the state of a seat into the colours and measures of its square and its text. `getColors`
 * picks a pair of fill and ink, which `getStyles` applies. The border is present on every seat and
 * merely changes colour for the traveller's own one, so outlining a seat does not move its
 * content.
 */
import { StyleSheet } from 'react-native';

import type { SeatFareType } from '@/model/enumerations';
import { buildOnce, ColorPalette, type Theme } from '@/theme';

import { SEAT_COLORS, SEAT_FARE_COLORS } from '../seatColors';

const SIZE = 48;
/**
 * The border lies inside the square and leaves 48 - 2 × 3 = 42 for the text. The negative margins
 * of the text win back 3 on each side, so 48.
 */
const OUTLINE = 3;

export const getStyles = buildOnce(
  (
    { typography }: Theme,
    hasPassenger: boolean,
    isSSRAssigned: boolean | undefined,
    isShown: boolean,
    seatFareType: SeatFareType | undefined,
    isOwnSeat: boolean,
  ) => {
    const { fill, ink } = getColors(hasPassenger, isSSRAssigned, isShown, seatFareType);
    return StyleSheet.create({
      seat: {
        width: SIZE,
        height: SIZE,
        alignItems: 'center',
        justifyContent: 'center',
        borderRadius: 8,
        borderWidth: OUTLINE,
        borderColor: isOwnSeat ? ColorPalette.black : fill,
        backgroundColor: fill,
      },
      text: {
        ...(hasPassenger
          ? typography.singleLineTextBodyRegularBold
          : typography.paragraphBodySmallMedium),
        // A price of three digits needs the whole width.
        marginHorizontal: -OUTLINE,
        color: ink,
      },
    });
  },
);

/**
 * The order of the checks matters: a seat with a passenger keeps its assigned or reserved colours
 * even if `isShown` is false, and the fare type counts only for a shown seat without a passenger.
 */
function getColors(
  hasPassenger: boolean,
  isSSRAssigned: boolean | undefined,
  isShown: boolean,
  seatFareType: SeatFareType | undefined,
) {
  if (hasPassenger) return isSSRAssigned ? SEAT_COLORS.assigned : SEAT_COLORS.reserved;
  if (!isShown) return SEAT_COLORS.unavailable;
  return seatFareType === undefined ? UNKNOWN : SEAT_FARE_COLORS[seatFareType];
}

/** For seats of an unknown type. */
const UNKNOWN = { fill: ColorPalette.grey300, ink: ColorPalette.black };
