/*
 * Combines the cabin drawings with their colour sets and frames them. White and grey noses, like
 * colourful and grey galleys, share their geometry and differ just in colour.
 */
import { framed } from '../framed';
import { Galley, galleyColors, SeatWithDrink, Wing } from './furnishings';
import { Nose, noseColors } from './Nose';

const noseFrame = { x: 0, y: 0, width: 360, height: 200 };
const galleyFrame = { x: 0, y: 0, width: 112, height: 40 };

/**
 * The top right galleys set isInNose for the larger corner; the bottom left ones keep the default.
 */
export const cabinPictures = {
  seat_map_plane_top_white: framed(<Nose {...noseColors.white} />, noseFrame),
  seat_map_plane_top_grey: framed(<Nose {...noseColors.grey} />, noseFrame),
  seat_map_wing: framed(<Wing />, { x: 0, y: 0, width: 16, height: 275 }),
  galley_top_right: framed(<Galley {...galleyColors.colorful} isInNose />, galleyFrame),
  galley_top_right_grey: framed(<Galley {...galleyColors.grey} isInNose />, galleyFrame),
  galley_bottom_left: framed(<Galley {...galleyColors.colorful} />, galleyFrame),
  galley_bottom_left_grey: framed(<Galley {...galleyColors.grey} />, galleyFrame),
  brown_seat_with_drink: framed(<SeatWithDrink />, { x: 0, y: 0, width: 200, height: 190 }),
};
