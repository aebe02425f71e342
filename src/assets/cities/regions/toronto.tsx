/*
 * Composes three scenes of one skyline seen with different landmarks in front. Downtown comes
 * first in each, and the Water or Street painted after it hides the part of the towers that
 * reaches below the base line. The landmarks are hoisted functions without parameters, drawn
 * upwards from zero, and the scene entries place and size them.
 */
import { G, Path, Rect } from 'react-native-svg';

import { ColorPalette } from '@/theme';

import type { Scene } from '../scene';
import { Bank, Street, Water } from '../things/lands';
import { signLetters } from '../things/signLetters';
import { paint } from '../things/paint';
import { discs, Trees } from '../things/plants';
import { Downtown } from '../things/skylines';
import { Ferry, Sailboat } from '../things/vessels';

export const toronto = {
  YYZ: {
    sky: 'day',
    things: [[Downtown], [NeedleTower, -40], [DomedStadium, 6, 2], [Water], [Sailboat, 110, 14]],
  },
  YTZ: {
    sky: 'evening',
    things: [
      [Downtown, 20, 0, 0.8],
      [NeedleTower, -50, 0, 0.9],
      [Water],
      [Ferry, 40, 12],
      [Bank, 0, 8],
      [Trees, -130, 26],
      [Trees, 130, 26],
    ],
  },
  YTO: {
    sky: 'morning',
    things: [
      [Downtown],
      [CurvedCityHall, -50, 2],
      [Street],
      [CityName, -50, 24],
      [Streetcar, 76, 24, 1.2],
    ],
  },
} satisfies Record<string, Scene>;

/**
 * The lower shaft ends at -66 and the upper one starts at -72. The pod covers -62 to -75 in the
 * middle and is painted after both, so it hides the gap.
 */
function NeedleTower() {
  return (
    <G>
      <Path d="M-7 0 C-3 -24 -2.6 -44 -2.2 -66 H2.2 C2.6 -44 3 -24 7 0 Z" fill={paint.white} />
      <Path d="M0 0 V-66 H2.2 C2.6 -44 3 -24 7 0 Z M-1.8 -72 h3.6 v-14 h-3.6 Z" fill={paint.rock} />
      <Path d="M-10 -69 Q-10 -75 0 -75 Q10 -75 10 -69 L5 -62 H-5 Z" fill={paint.white} />
      <Path d="M-10 -69 H10 M-3.5 -87 H3.5" stroke={paint.steelShade} strokeWidth={3} />
      <Path d="M0 -86 V-110" stroke={paint.rockShade} strokeWidth={1.6} />
    </G>
  );
}

/**
 * The control points at -36 pull the roof only up to -30, which is why the shaded part starts at
 * that height.
 */
function DomedStadium() {
  return (
    <G>
      <Path d="M-36 0 V-12 C-32 -36 32 -36 36 -12 V0 Z" fill={paint.white} />
      <Path d="M8 0 V-30 C26 -28 34 -22 36 -12 V0 Z" fill={paint.rock} opacity={0.5} />
      <Path
        d="M-35 -14 H35 M-22 -24 Q0 -14 22 -24"
        fill="none"
        stroke={paint.rock}
        strokeWidth={1.5}
      />
      <Path d="M-32 -6 H34" stroke={paint.steel} strokeWidth={4} strokeDasharray="5 3" />
    </G>
  );
}

/**
 * The base is painted last and hides the tower feet together with the lowest window dashes.
 */
function CurvedCityHall() {
  return (
    <G>
      <Path d="M-44 0 V-70 Q-34 -76 -20 -74 Q-30 -40 -22 0 Z" fill={paint.stone} />
      <Path d="M46 0 V-94 Q34 -100 20 -98 Q30 -46 22 0 Z" fill={paint.stoneShade} />
      <Path
        d="M-38 -4 V-72 M-31 -4 V-74 M40 -4 V-94 M33 -4 V-96"
        stroke={paint.steel}
        strokeWidth={4}
        strokeDasharray="2 4"
      />
      <Path d="M-17 -15 Q0 -34 17 -15 Q0 -7 -17 -15 Z" fill={paint.white} />
      <Rect x={-50} y={-8} width={102} height={9} fill={paint.stoneDark} />
    </G>
  );
}

/**
 * One colour for each letter of TORONTO, in order; a shorter list would drop the last letters.
 */
const SIGN = [
  paint.red,
  paint.gold,
  ColorPalette.green500,
  ColorPalette.lightBlue600,
  ColorPalette.purple400,
  ColorPalette.orange400,
  ColorPalette.red300,
];

/** The city's name as it stands on the square, each letter in its own colour. */
function CityName() {
  // Each letter is its own path because a stroke has one colour. The leading spaces draw nothing
  // but move it on by 5.5 each: the third letter starts at 11. Seven letters are 37 wide and 6
  // high, so at scale 2 the shift of -37, -12 centres the name and stands it on zero.
  return (
    <G transform="translate(-37, -12) scale(2)" fill="none" strokeWidth={1.1}>
      {SIGN.map((color, index) => (
        <Path key={index} d={signLetters(' '.repeat(index) + 'TORONTO'[index])} stroke={color} />
      ))}
    </G>
  );
}

/**
 * The window line is 70 long and its dash period is 14, which gives five whole windows.
 */
function Streetcar() {
  return (
    <G>
      <Path d="M-6 -22 L4 -33 L14 -22" fill="none" stroke={paint.ink} strokeWidth={1.5} />
      <Rect x={-40} y={-22} width={80} height={20} rx={5} fill={paint.red} />
      <Rect x={-40} y={-7} width={80} height={3} fill={paint.white} />
      <Path
        d="M-34 -14 H36"
        stroke={ColorPalette.lightBlue50}
        strokeWidth={8}
        strokeDasharray="11 3"
      />
      <Path
        d={discs([-26, -1, 3.5], [-17, -1, 3.5], [17, -1, 3.5], [26, -1, 3.5])}
        fill={paint.ink}
      />
    </G>
  );
}
