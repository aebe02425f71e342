/*
 * Composes three scenes from shared drawings and from landmarks drawn further down. Each scene
 * lists its things from back to front, so a later entry covers what an earlier one put in the same
 * spot. A landmark takes no parameters and returns paths around its own zero point, with negative
 * y pointing up; the entry in the scene adds position and size. Landmark colours are fixed, while
 * Water and Downtown take theirs from the air.
 */
import { G, Path } from 'react-native-svg';

import { ColorPalette } from '@/theme';

import type { Scene } from '../scene';
import { Meadow, Quay, Snow, Water } from '../things/lands';
import { paint } from '../things/paint';
import { Firs } from '../things/plants';
import { Downtown } from '../things/skylines';
import { Ferry } from '../things/vessels';

/**
 * The landmark functions below can be used here because function declarations are hoisted; as
 * const arrows they would throw when the module loads. In YQB, CastleHotel at y -22 has its foot
 * in the top band of Cliff, which spans -24 to -18. Quay comes last so that its edge at y 24 hides
 * the house walls, which reach a little below their base line.
 */
export const quebec = {
  YUL: {
    sky: 'day',
    things: [
      [MountRoyal],
      [Downtown, 10, 0, 0.9],
      [Meadow, 0, 2],
      [OlympicStadium, 70, 8],
      [GeodesicDome, -70, 8],
      [Water, 0, 14],
    ],
  },
  YQB: {
    sky: 'morning',
    things: [
      [Water],
      [Cliff],
      [CastleHotel, -30, -22, 0.96],
      [Ferry, 130, 20],
      [GabledRow, -90, 24, 0.9],
      [GabledRow, 14, 24, 0.9],
      [Quay],
    ],
  },
  YTM: {
    sky: 'day',
    things: [
      [SkiMountain],
      [Gondolas],
      [Snow],
      [GabledRow, -36, 10, 1.1],
      [Firs, -120, 12],
      [Firs, 110, 14, 1.2],
    ],
  },
} satisfies Record<string, Scene>;

function MountRoyal() {
  return (
    <G>
      <Path
        d="M-190 2 C-130 -6 -100 -50 -40 -52 C10 -54 50 -20 130 2 Z"
        fill={ColorPalette.green400}
      />
      <Path d="M-52 -52 V-68 M-57 -63 H-47" stroke={paint.white} strokeWidth={2.5} />
    </G>
  );
}

/**
 * The large-arc flag picks the bigger part of a circle of radius 32 over a chord of 48. Its centre
 * lies near y -21 and its top near -53, where the lattice peaks. The crossbars end on the same
 * circle, so a new radius needs new bars.
 */
function GeodesicDome() {
  return (
    <G>
      <Path d="M-24 0 A32 32 0 1 1 24 0 Z" fill={ColorPalette.lightBlue50} opacity={0.85} />
      <Path
        d="M-31 -12 H31 M-32 -24 H32 M-29 -36 H29 M-20 -46 H20 M-24 0 L0 -53 L24 0 M-31 -12 L-8 -52 L16 0 M31 -12 L8 -52 L-16 0 M-32 -24 L-20 -46 L0 0 M32 -24 L20 -46 L0 0 M-32 -24 L-24 0 M32 -24 L24 0"
        fill="none"
        stroke={paint.steel}
        strokeWidth={1.2}
      />
      <Path d="M-24 0 A32 32 0 1 1 24 0" fill="none" stroke={paint.steel} strokeWidth={2} />
    </G>
  );
}

/**
 * The tower and its shaded strip share the right edge from -16 -90 to 58 0, so both paths must
 * change together.
 */
function OlympicStadium() {
  return (
    <G>
      <Path d="M-58 0 Q-60 -18 -30 -24 H40 Q62 -18 62 0 Z" fill={paint.white} />
      <Path
        d="M-50 -4 Q-50 -16 -26 -18 M-36 -4 L-28 -22 M-18 -4 L-12 -23 M0 -4 L4 -23 M18 -4 L20 -23"
        fill="none"
        stroke={paint.rock}
        strokeWidth={1.5}
      />
      <Path d="M24 0 C34 -36 14 -66 -22 -82 L-16 -90 C30 -82 60 -44 58 0 Z" fill={paint.stone} />
      <Path
        d="M42 0 C46 -40 26 -70 -20 -86 L-16 -90 C30 -82 60 -44 58 0 Z"
        fill={paint.stoneShade}
      />
      <Path
        d="M-20 -82 L-26 -24 M-14 -80 L-10 -24 M-6 -76 L6 -24"
        stroke={paint.rock}
        strokeWidth={1}
      />
    </G>
  );
}

/** The rock on which the upper town stands. It extends to the left. */
function Cliff() {
  return (
    <G>
      <Path d="M-720 60 V-18 H62 Q74 -4 74 8 L96 24 V60 Z" fill={paint.rockShade} />
      <Path d="M-720 -4 H-60 l8 5 H30 l6 4 H-90 l-6 -4 H-720 Z" fill={paint.rock} />
      <Path d="M-720 -24 H66 v6 H-720 Z" fill={paint.stoneDark} />
    </G>
  );
}

/**
 * The shade paths repeat the right-hand parts of the walls and roofs and must follow their
 * coordinates. Windows are dashes of 5 with gaps of 5: a line from -5 to -30 is 25 long and gives
 * three.
 */
function CastleHotel() {
  return (
    <G>
      <Path
        d="M-66 0 V-34 H66 V0 Z M-17 0 V-70 H17 V0 Z M-46 0 v-46 h16 v46 Z M32 0 v-50 h18 v50 Z"
        fill={paint.brick}
      />
      <Path
        d="M4 0 V-70 H17 V0 Z M42 0 V-50 H50 V0 Z M58 0 V-34 H66 V0 Z"
        fill={paint.brickShade}
      />
      <Path
        d="M-68 -34 L-62 -50 H62 L68 -34 Z M-19 -70 L-10 -96 H10 L19 -70 Z M-48 -46 L-38 -72 L-28 -46 Z M30 -50 L41 -78 L52 -50 Z M-74 -34 L-66 -56 L-58 -34 Z M58 -34 L66 -56 L74 -34 Z"
        fill={paint.copper}
      />
      <Path
        d="M4 -70 V-96 H10 L19 -70 Z M41 -50 V-78 L52 -50 Z M-38 -46 V-72 L-28 -46 Z M66 -34 V-56 L74 -34 Z"
        fill={paint.copperShade}
      />
      <Path
        d="M-58 -5 V-30 M-38 -5 V-42 M-24 -5 V-30 M-9 -5 V-64 M0 -5 V-64 M9 -5 V-64 M25 -5 V-30 M41 -5 V-44 M58 -5 V-30"
        stroke={ColorPalette.yellow100}
        strokeWidth={3.5}
        strokeDasharray="5 5"
      />
      <Path d="M-10 -96 H10" stroke={paint.copperShade} strokeWidth={2} />
    </G>
  );
}

/** A row of houses with steep roofs, at the foot of a mountain or a castle. */
function GabledRow() {
  // Walls 20 wide at steps of 21 run from -52 to 52, which centres the row on zero.
  const houses = [-52, -31, -10, 11, 32].map((x, index) => ({
    x,
    top: index % 2 === 0 ? -18 : -24,
  }));
  // A path has one fill, so the walls are split by colour: parity 0 yields the three lower houses,
  // parity 1 the two taller ones.
  const walls = (parity: number) =>
    houses
      .map(({ x, top }, index) => (index % 2 === parity ? `M${x} 2 V${top} h20 V2 Z` : ''))
      .join('');
  const roofs = houses.map(({ x, top }) => `M${x - 2} ${top} l12 -15 l12 15 Z`).join('');
  return (
    <G>
      <Path d={walls(0)} fill={ColorPalette.yellow300} />
      <Path d={walls(1)} fill={ColorPalette.red200} />
      <Path d={roofs} fill={paint.redShade} />
      <Path
        d={houses
          .map(({ x, top }) => `M${x + 6} -2 V${top + 1} M${x + 14} -2 V${top + 1}`)
          .join('')}
        stroke={paint.white}
        strokeWidth={4}
        strokeDasharray="5 4"
      />
    </G>
  );
}

function SkiMountain() {
  return (
    <G>
      <Path
        d="M-220 2 Q-150 -30 -100 -62 Q-50 -100 0 -96 Q60 -92 110 -50 Q150 -20 220 2 Z"
        fill={ColorPalette.darkBlue300}
      />
      <Path
        d="M-8 -96 C-30 -70 -20 -40 -60 2 H-30 C-4 -40 -10 -70 8 -96 Z M16 -95 C40 -70 24 -40 60 2 H84 C50 -40 64 -60 34 -91 Z M-52 -88 C-90 -60 -90 -30 -130 2 H-110 C-74 -30 -70 -60 -36 -93 Z"
        fill={paint.white}
      />
    </G>
  );
}

/**
 * The cable climbs 176 over a width of 1440, and each hanger must start on it: near -38 at x -110,
 * -51 at -10 and -63 at 90. A cabin moved 100 to the right therefore has to rise by about 12.
 */
function Gondolas() {
  return (
    <G>
      <Path d="M-720 36 L720 -140" stroke={paint.ink} strokeWidth={1.2} />
      <Path d="M-110 -38 v5 M-10 -51 v5 M90 -63 v5" stroke={paint.ink} strokeWidth={1.5} />
      <Path
        d="M-116 -33 h12 v9 a2 2 0 0 1 -2 2 h-8 a2 2 0 0 1 -2 -2 Z M-16 -46 h12 v9 a2 2 0 0 1 -2 2 h-8 a2 2 0 0 1 -2 -2 Z M84 -58 h12 v9 a2 2 0 0 1 -2 2 h-8 a2 2 0 0 1 -2 -2 Z"
        fill={paint.red}
      />
    </G>
  );
}
