/*
 * Turns a list of heights into one path of towers in the colour of the haze.
 */
import { Path } from 'react-native-svg';

import type { Air } from '../scene';

/** Distant towers with these heights, from left to right. */
const skyline = (...heights: number[]) => {
  const left = -heights.length * 8;
  const outline = heights.map((height, index) => {
    // Both roofs are 15 wide in a slot of 16; heights divisible by 3 get a raised middle.
    const roof = height % 3 === 0 ? `h4 v-5 h7 v5 h4` : 'h15';
    return `M${left + index * 16} 8 V${-height} ${roof} V8 Z`;
  });
  return function Skyline({ haze }: Air) {
    return <Path d={outline.join('')} fill={haze} />;
  };
};

export const Downtown = skyline(
  ...[14, 22, 18, 36, 48, 30, 56, 42, 64, 50, 38, 58, 44, 30, 40, 24, 16, 20],
);
export const SmallTown = skyline(8, 12, 10, 18, 24, 14, 28, 20, 16, 26, 12, 18, 10, 8);
