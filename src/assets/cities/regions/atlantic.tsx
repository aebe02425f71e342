/*
 * Assembles scenes for seven Atlantic airports and draws the landmarks that belong to them. The
 * lists go from background to foreground, and several entries are stacked: a landform first, then
 * the buildings placed on it by matching offsets. Because of that, the shape of a cliff or knoll
 * and the y values of what stands on it must be changed together. Most drawings are fixed paths;
 * the row of houses is generated from a colour list instead.
 */
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';

import { ColorPalette } from '@/theme';

import type { Scene } from '../scene';
import { GorgeBridge, TrussBridge } from '../things/bridges';
import { Hills, Knoll, Meadow, Water } from '../things/lands';
import { paint } from '../things/paint';
import { FallTrees, Firs, GoldTrees } from '../things/plants';
import { SmallTown } from '../things/skylines';
import { Sailboat, Schooner } from '../things/vessels';

/**
 * Stacked pieces share coordinates. In YHZ, Knoll and TownClock both use x = -60; in YSJ,
 * StoneTower and Firs sit at y = -50, just inside the cliff tops that Gorge draws at -52. Moving
 * only one of a pair leaves the other floating or buried.
 */
export const atlantic = {
  YHZ: {
    sky: 'day',
    things: [[SmallTown, 70], [Water], [Schooner, 100, 16], [Knoll, -60, 2], [TownClock, -60, -8]],
  },
  YQM: { sky: 'morning', things: [[Hills], [Water], [FlowerpotRocks, -20, 12]] },
  YFC: {
    sky: 'day',
    things: [
      [SmallTown, 20, 0, 0.8],
      [Meadow, 0, -8],
      [SmallCathedral, -50, -8],
      [FallTrees, 40, -6],
      [GoldTrees, 90, -6],
      [Water, 0, 4],
      [TrussBridge, 0, 22],
    ],
  },
  YSJ: {
    sky: 'day',
    things: [
      [Hills],
      [Water],
      [GorgeBridge],
      [Gorge],
      [StoneTower, 130, -50, 0.8],
      [Firs, -130, -50, 0.8],
    ],
  },
  YYG: {
    sky: 'day',
    things: [
      [Water],
      [RedCliffs],
      [Lighthouse, -30, -14],
      [GabledHouse, -106, -18],
      [Sailboat, 120, 12],
    ],
  },
  YYT: {
    sky: 'morning',
    things: [
      [Water],
      [SignalHill],
      [Iceberg, -6, 8, 1.2],
      [Knoll, 110, 20],
      [PaintedHouses, 94, 18],
    ],
  },
  YJT: {
    sky: 'morning',
    things: [[TableMountain], [Water], [FishingStage, -60, 10, 1.2], [WhaleTail, 80, 16, 1.1]],
  },
} satisfies Record<string, Scene>;

/**
 * Tiers are painted from the ground up, with each roof overlapping or touching the tier above. The
 * hands meet at (0, -39), the centre of the dial, so all three values move together. Their path
 * needs fill="none", or the bent line would be filled as a triangle. The bottom windows, 5 on and
 * 8 off over 58, make five.
 */
function TownClock() {
  return (
    <G>
      <Rect x={-34} y={-20} width={68} height={20} fill={paint.white} />
      <Path d="M-38 -20 L-28 -28 H28 L38 -20 Z" fill={paint.steelShade} />
      <Rect x={-15} y={-50} width={30} height={22} fill={paint.white} />
      <Path
        d="M5 -50 h10 v22 h-10 Z M4 -70 h7 v16 h-7 Z M20 -20 h14 v20 h-14 Z"
        fill={paint.rock}
        opacity={0.5}
      />
      <Path d="M-18 -50 L-13 -55 H13 L18 -50 Z" fill={paint.steelShade} />
      <Rect x={-11} y={-72} width={22} height={17} fill={paint.white} />
      <Path d="M-13 -72 C-12 -86 12 -86 13 -72 Z" fill={paint.copper} />
      <Path d="M0 -82 V-92" stroke={paint.gold} strokeWidth={2} />
      <Circle cx={0} cy={-39} r={7.5} fill={paint.ink} />
      <Path
        d="M0 -44 V-39 L3 -36 M-6 -58 V-66 M0 -58 V-66 M6 -58 V-66"
        fill="none"
        stroke={paint.gold}
        strokeWidth={1.5}
      />
      <Path d="M-28 -9 H30" stroke={paint.steel} strokeWidth={9} strokeDasharray="5 8" />
    </G>
  );
}

/**
 * The shaded path repeats the right edge of both rocks exactly. Firs are rendered here directly,
 * without props, as part of the drawing, so they move with the rocks. Their feet are set 2 below
 * the rock tops: -66 against -68, and -76 against -78.
 */
function FlowerpotRocks() {
  return (
    <G>
      <Path
        d="M-62 4 C-54 -8 -56 -20 -60 -30 C-70 -44 -66 -62 -56 -68 H-26 C-16 -60 -18 -44 -26 -32 C-32 -20 -28 -8 -22 4 Z M8 4 C14 -10 12 -26 6 -38 C0 -54 4 -72 14 -78 H44 C54 -70 56 -52 48 -38 C40 -24 42 -10 50 4 Z"
        fill={paint.earth}
      />
      <Path
        d="M-40 4 C-36 -14 -34 -40 -38 -68 H-26 C-16 -60 -18 -44 -26 -32 C-32 -20 -28 -8 -22 4 Z M30 4 C34 -16 36 -50 32 -78 H44 C54 -70 56 -52 48 -38 C40 -24 42 -10 50 4 Z"
        fill={paint.earthShade}
      />
      <G transform="translate(-42, -66) scale(0.8)">
        <Firs />
      </G>
      <G transform="translate(29, -76) scale(0.85)">
        <Firs />
      </G>
    </G>
  );
}

function SmallCathedral() {
  return (
    <G>
      <Path
        d="M-44 0 V-20 H-8 V0 Z M8 0 V-20 H40 V0 Z M-10 0 V-46 H10 V0 Z"
        fill={paint.stoneDark}
      />
      <Path d="M-47 -19 L-40 -34 H-10 V-19 Z M10 -19 V-34 H36 L43 -19 Z" fill={paint.steelShade} />
      <Path d="M2 0 V-46 H10 V0 Z M30 0 V-20 H40 V0 Z" fill={ColorPalette.warmGrey500} />
      <Path d="M-12 -45 L0 -98 L12 -45 Z M-11 -44 v-8 h3 v8 Z" fill={paint.copper} />
      <Path d="M0 -45 V-98 L12 -45 Z" fill={paint.copperShade} />
      <Path
        d="M-36 -5 H-12 M14 -5 H38 M0 -28 V-40"
        stroke={paint.ink}
        strokeWidth={5}
        strokeDasharray="3 6"
        opacity={0.6}
      />
    </G>
  );
}

/** Two banks of rock, and white water between them. */
function Gorge() {
  // Banks run out to 720 on both sides and down to 60, far beyond the gorge itself, so their outer
  // edges stay well away from the centre. The T commands mirror the previous control point, so
  // changing a Q also bends the curve after it. A foam arch is 16 wide and 5 high, half of its
  // control height of 10.
  return (
    <G>
      <Path
        d="M-720 60 V-52 H-92 L-80 -20 L-84 4 L-66 40 V60 Z M720 60 V-52 H92 L84 -24 L88 0 L72 40 V60 Z"
        fill={paint.rockShade}
      />
      <Path
        d="M-720 -40 V-56 H-88 L-94 -44 Q-140 -36 -190 -42 T-720 -40 Z M720 -40 V-56 H88 L96 -44 Q140 -36 190 -42 T720 -40 Z"
        fill={paint.grassShade}
      />
      <Path
        d="M-54 12 q8 -10 16 0 q8 -10 16 0 M-20 24 q8 -10 16 0 q8 -10 16 0 M20 10 q8 -10 16 0 q8 -10 16 0"
        fill="none"
        stroke={paint.white}
        strokeWidth={3}
        strokeLinecap="round"
      />
    </G>
  );
}

/**
 * The parapet is 42 wide over a wall top of 38, giving an overhang of 2 on both sides. The shaded
 * strip shares the wall's right edge and is painted before the parapet, which stays a single tone.
 */
function StoneTower() {
  return (
    <G>
      <Path d="M-22 0 L-19 -30 H19 L22 0 Z" fill={paint.stoneDark} />
      <Path d="M6 0 L5 -30 H19 L22 0 Z" fill={ColorPalette.warmGrey500} />
      <Path d="M-21 -30 h42 v-6 h-42 Z M-12 -36 v-10 h24 v10 Z" fill={ColorPalette.warmGrey600} />
      <Path d="M-14 -46 h28 v-3 h-28 Z" fill={paint.redShade} />
    </G>
  );
}

/**
 * Land runs off to the left and ends in a broken cliff at x = 86. The grass has a wavy lower edge
 * made by four T commands, which reflect the control point (36, -8) in turn, so it falls
 * alternately above and below the line; changing that point reshapes the whole edge.
 */
function RedCliffs() {
  return (
    <G>
      <Path d="M-720 60 V-10 H30 L46 -4 L54 10 L76 16 L86 60 Z" fill={paint.earth} />
      <Path
        d="M-720 6 H-40 l6 4 H24 l4 4 H-90 l-6 -3 H-720 Z M-720 20 H-120 l8 4 H10 l5 4 H-60 l-5 -3 H-720 Z M54 10 L76 16 L86 60 H70 Z"
        fill={paint.earthShade}
      />
      <Path
        d="M-720 -2 V-22 Q-120 -34 -60 -24 Q-10 -16 20 -22 Q40 -24 48 -4 Q36 -8 20 -3 T-20 -2 T-60 -3 T-100 -2 T-140 -3 Z"
        fill={paint.grass}
      />
    </G>
  );
}

/**
 * The red bands follow the wall's taper from 11 to 6.5 over a height of 52: at -9 the wall is
 * about 10.2 wide on either side, at -43 about 7.3. Shading is a faint ink layer put on after the
 * bands, so one shape darkens both white and red.
 */
function Lighthouse() {
  return (
    <G>
      <Path d="M-11 0 L-6.5 -52 H6.5 L11 0 Z" fill={paint.white} />
      <Path
        d="M-10.2 -9 L-9.2 -21 H9.2 L10.2 -9 Z M-8.2 -33 L-7.3 -43 H7.3 L8.2 -33 Z"
        fill={paint.red}
      />
      <Path d="M3 0 L1.5 -52 H6.5 L11 0 Z" fill={paint.ink} opacity={0.12} />
      <Rect x={-5} y={-63} width={10} height={10} fill={ColorPalette.yellow300} />
      <Path d="M-8 -63 L0 -72 L8 -63 Z M-10 -54 h20 v3 h-20 Z" fill={paint.redShade} />
    </G>
  );
}

/** A white farmhouse under green gables. */
function GabledHouse() {
  // The gable trim is a chevron around x = 17, cut so the white wall shows beneath it. The attic
  // window is centred on the same x, from 14.5 to 19.5, and must follow if the gable moves.
  return (
    <G>
      <Path d="M-30 0 V-22 H30 V0 Z M4 -20 L17 -40 L30 -20 Z" fill={paint.white} />
      <Path
        d="M-34 -20 L-28 -36 H10 L2 -20 Z M0 -20 L17 -44 L34 -20 L30 -17 L17 -37 L4 -17 Z M-20 -36 h6 v-7 h-6 Z"
        fill={paint.leavesShade}
      />
      <Path
        d="M-24 -10 H0 M11 -10 H26"
        stroke={paint.leaves}
        strokeWidth={9}
        strokeDasharray="5 6"
      />
      <Rect x={14.5} y={-30} width={5} height={7} fill={paint.leaves} />
    </G>
  );
}

/**
 * Grass is laid over the rock as a lower slope, leaving the summit bare. The tower starts at -54,
 * the height of the summit at x = -128, and its taller turret overlaps the main block.
 */
function SignalHill() {
  return (
    <G>
      <Path
        d="M-720 4 V-30 H-200 C-170 -40 -150 -54 -128 -54 C-96 -54 -84 -30 -60 -18 L-40 4 Z"
        fill={paint.rockShade}
      />
      <Path d="M-720 4 V-10 H-200 C-160 -20 -110 -24 -70 -4 L-60 4 Z" fill={paint.grassShade} />
      <Path d="M-142 -54 v-18 h20 v18 Z M-127 -54 v-32 h11 v32 Z" fill={paint.brick} />
      <Path
        d="M-143 -72 h16 v-3 h-16 Z M-129 -86 h15 v-4 h-15 Z M-118 -54 v-32 h2 v32 Z"
        fill={paint.brickShade}
      />
    </G>
  );
}

/**
 * Both paths share the peak at (0, -40) and the whole right side, so the pale blue face must be
 * edited along with the white outline.
 */
function Iceberg() {
  return (
    <G>
      <Path d="M-26 2 L-20 -16 L-8 -22 L0 -40 L10 -30 L16 -14 L26 -8 L30 2 Z" fill={paint.white} />
      <Path d="M2 2 L0 -40 L10 -30 L16 -14 L26 -8 L30 2 Z" fill={ColorPalette.lightBlue100} />
    </G>
  );
}

/**
 * One colour per house, from left to right. Seven houses of 20 fill -70 to 70; since the start is
 * fixed at -70, adding or removing a colour puts the row off centre.
 */
const ROW = [
  ColorPalette.red400,
  ColorPalette.yellow600,
  ColorPalette.lightBlue500,
  ColorPalette.green500,
  ColorPalette.purple300,
  ColorPalette.orange400,
  ColorPalette.lightBlue300,
];

/**
 * Walls have a constant height of 44 while their tops step through -36, -39 and -42, so the bases
 * step too. Index 4 gives x = 10, a top of -39 and a base of 5, with its cornice from -38 to -42,
 * 1 over the wall. Windows start at -2 in all houses, 5 and 15 from the left wall. Using the index
 * as key is fine because ROW never changes order.
 */
function PaintedHouses() {
  return (
    <G>
      {ROW.map((color, index) => (
        <Rect
          key={index}
          x={-70 + index * 20}
          y={-36 - (index % 3) * 3}
          width={20}
          height={44}
          fill={color}
        />
      ))}
      <Path
        d={ROW.map(
          (_, index) => `M${-70 + index * 20} ${-35 - (index % 3) * 3} h20 v-4 h-20 Z`,
        ).join('')}
        fill={paint.white}
      />
      <Path
        d={ROW.map((_, index) => `M${-65 + index * 20} -2 V-30 M${-55 + index * 20} -2 V-30`).join(
          '',
        )}
        stroke={paint.white}
        strokeWidth={5}
        strokeDasharray="8 5"
      />
    </G>
  );
}

/**
 * The long level crest near -50, the dip to -20 at x = 0 and the lower ridge beyond share a
 * baseline of 4 with the green foothills. Water comes next in the scene's list, in front of that
 * baseline.
 */
function TableMountain() {
  return (
    <G>
      <Path
        d="M-230 4 L-180 -44 L-60 -50 L-40 -46 L0 -20 L30 -30 L120 -34 L180 4 Z"
        fill={ColorPalette.darkBlue200}
      />
      <Path d="M-230 4 L-190 -20 L-100 -14 L-20 -4 L60 -10 L180 4 Z" fill={ColorPalette.green300} />
    </G>
  );
}

/** A fisherman's hut on stilts. */
function FishingStage() {
  // Post tops at -10 end inside the deck, which spans -13 to -9. The darker side wall repeats the
  // front's right-hand slope, from (12, -34) to (-8, -48), so the faces join without a gap; the
  // thin roof is painted over that join.
  return (
    <G>
      <Path
        d="M-30 8 V-10 M-14 10 V-10 M4 8 V-10 M22 10 V-10 M40 8 V-10"
        stroke={paint.trunk}
        strokeWidth={3}
      />
      <Rect x={-36} y={-13} width={84} height={4} fill={ColorPalette.warmGrey600} />
      <Path d="M-28 -13 V-34 L-8 -48 L12 -34 V-13 Z" fill={paint.red} />
      <Path d="M12 -13 V-34 L-8 -48 L12 -46 L32 -34 V-13 Z" fill={paint.redShade} />
      <Path d="M-31 -32 L-8 -49 H14 L35 -32 L13 -46 L-8 -46 Z" fill={paint.ink} />
      <Path d="M-12 -13 v-12 h8 v12 Z M18 -29 h8 v8 h-8 Z" fill={paint.white} />
    </G>
  );
}

/**
 * The flukes mirror each other about x = 0, so a point changed on one side needs its negative on
 * the other. The foam is drawn last to cover the cut-off stem at y = 2.
 */
function WhaleTail() {
  return (
    <G>
      <Path
        d="M-5 2 C-3 -12 -4 -18 -8 -22 C-16 -24 -24 -30 -28 -38 C-18 -38 -6 -36 0 -28 C6 -36 18 -38 28 -38 C24 -30 16 -24 8 -22 C4 -18 3 -12 5 2 Z"
        fill={ColorPalette.darkBlue700}
      />
      <Ellipse cx={0} cy={3} rx={16} ry={3} fill={paint.white} opacity={0.8} />
    </G>
  );
}
