/*
 * Composes the scenes of five airports from shared things and from landmarks drawn below.
 * CityScene paints each list in order, so the background comes first and later things cover
 * earlier ones. The landmarks are drawn around x = 0 and stand at or near y = 0, which lets a
 * scene place and scale them freely.
 */
import { Circle, G, Path } from 'react-native-svg';

import { ColorPalette } from '@/theme';

import type { Air, Scene } from '../scene';
import { FannedBridge } from '../things/bridges';
import { Bank, Islet, Meadow, Street, Water } from '../things/lands';
import { paint } from '../things/paint';
import { CherryTrees, Trees } from '../things/plants';
import { Downtown, SmallTown } from '../things/skylines';
import { Ferry, Sailboat } from '../things/vessels';

/**
 * An entry holds a thing, its x, its y and its size, by default 0, 0 and 1. A positive y lies
 * below the horizon and so looks nearer. The check with satisfies keeps the exact airport codes as
 * keys, which the table of all cities needs to prove that it is complete.
 */
export const americanNorth = {
  BOS: {
    sky: 'day',
    things: [
      [SmallTown, 20],
      [FannedBridge, -40],
      [Water],
      [Sailboat, -20, 12, 0.8],
      [Bank],
      [GoldenDome, 88, 20],
      [Trees, -130, 24],
    ],
  },
  EWR: {
    sky: 'morning',
    things: [
      [SmallTown, -90],
      [Manhattan, 70],
      [Water],
      [Islet, -40, 10],
      [Liberty, -40, 7],
      [Ferry, 90, 18],
    ],
  },
  IAD: {
    sky: 'morning',
    things: [
      [Obelisk, 90],
      [Capitol, -40, 2],
      [Meadow],
      [Water, 0, 14],
      [CherryTrees, 120, 16, 1.3],
      [CherryTrees, -150, 16, 1.2],
    ],
  },
  ORD: {
    sky: 'evening',
    things: [
      [Downtown],
      [BracedTower, 44, 0, 0.9],
      [SteppedTower, -40],
      [CornCobs, 2],
      [Water],
      [Sailboat, 110, 14],
      [Sailboat, -120, 20, 0.8],
    ],
  },
  MDW: {
    sky: 'morning',
    things: [
      [Downtown],
      [CornCobs, -66, 0, 1.2],
      [BracedTower, 70],
      [Street],
      [RaisedTrain, 0, 12],
    ],
  },
} satisfies Record<string, Scene>;

/**
 * The windows are dashes of a thick line: 4 wide with gaps of 5, and 10 high. The left line is 24
 * long, so it holds three. The curve of the dome rises three quarters of the way to its control
 * points, from -50 to -68, and the tip starts at -67 to overlap it.
 */
function GoldenDome() {
  return (
    <G>
      <Path d="M-52 0 V-30 H52 V0 Z M-20 0 V-42 L0 -50 L20 -42 V0 Z" fill={paint.brick} />
      <Path d="M30 0 V-30 H52 V0 Z" fill={paint.brickShade} />
      <Path
        d="M-22 -42 L0 -52 L22 -42 Z M-22 -20 H22 V-17 H-22 Z M-54 -33 h34 v4 h-34 Z M20 -33 h34 v4 h-34 Z"
        fill={paint.white}
      />
      <Path
        d="M-17 -18 V-40 M-8.5 -18 V-42 M0 -18 V-42 M8.5 -18 V-42 M17 -18 V-40"
        stroke={paint.white}
        strokeWidth={3}
      />
      <Path d="M-15 -50 C-15 -74 15 -74 15 -50 Z" fill={paint.gold} />
      <Path d="M3 -50 V-68 C11 -66 15 -60 15 -50 Z" fill={ColorPalette.yellow800} />
      <Path d="M-2.5 -67 h5 v-8 h-5 Z" fill={paint.gold} />
      <Path
        d="M-46 -13 H-22 M26 -13 H50"
        stroke={paint.white}
        strokeWidth={10}
        strokeDasharray="4 5"
      />
    </G>
  );
}

/**
 * The haze of the current sky colours the distant blocks, while the tall tower keeps its own
 * steel. The buildings reach 2 below the horizon, where the water painted after them meets their
 * feet.
 */
function Manhattan({ haze }: Air) {
  return (
    <G>
      <Path
        d="M-58 2 V-30 H-44 V2 Z M-42 2 V-48 H-30 V2 Z M-28 2 V-60 H-22 V-70 H-14 V-60 H-8 V2 Z M-6 2 V-38 H8 V2 Z M30 2 V-44 H42 V2 Z M44 2 V-32 H60 V2 Z M62 2 V-20 H76 V2 Z"
        fill={haze}
      />
      <Path d="M10 2 V-74 L16 -82 H22 L28 -74 V2 Z" fill={paint.steelShade} />
      <Path d="M-18 -70 V-88 M19 -82 V-102" stroke={paint.steelShade} strokeWidth={2} />
    </G>
  );
}

/**
 * The flame ends 111 above the foot. Placed at y = 7 it reaches -104, still inside the trip card,
 * which starts at -120. The scene gives the statue the same x as the islet, so the two must move
 * together.
 */
function Liberty() {
  return (
    <G>
      <Path d="M-22 0 V-8 H22 V0 Z M-14 -8 L-11 -36 H11 L14 -8 Z" fill={paint.stoneDark} />
      <Path d="M3 -8 V-36 H11 L14 -8 Z" fill={ColorPalette.warmGrey500} />
      <Path
        d="M-10 -36 C-10 -56 -8 -66 -5 -74 L-13 -96 L-9 -98 L-1 -78 H4 C9 -72 10 -52 10 -36 Z"
        fill={paint.copper}
      />
      <Path
        d="M2 -36 C4 -52 2 -66 0 -74 H6 C9 -66 10 -52 10 -36 Z M5 -70 L14 -62 L12 -54 L4 -60 Z"
        fill={paint.copperShade}
      />
      <Circle cx={1} cy={-82} r={4.5} fill={paint.copper} />
      <Path
        d="M-5 -85 L-9 -89 M-2.5 -87 L-4.5 -93 M1 -88 V-94 M4.5 -87 L7 -92 M7 -84 L11 -87"
        stroke={paint.copperShade}
        strokeWidth={1.6}
        strokeLinecap="round"
      />
      <Path d="M-15 -98 h8 l-1.5 -3 c2 -5 -2 -6 -2.5 -10 c-1 4 -5 5 -3 10 Z" fill={paint.gold} />
    </G>
  );
}

/**
 * The dome's curve peaks at -52 - 0.75 * 32 = -76, so the box on top starts at -74 to leave no
 * gap. Windows and columns are dashed lines whose stroke width is their height: 14 around y = -10
 * gives -17 to -3. The ledges are drawn after them.
 */
function Capitol() {
  return (
    <G>
      <Path
        d="M-84 0 V-24 H84 V0 Z M-26 0 V-34 H26 V0 Z M-18 -34 V-52 H18 V-34 Z"
        fill={paint.white}
      />
      <Path d="M-16 -52 C-16 -84 16 -84 16 -52 Z M-4 -74 h8 v-10 h-8 Z" fill={paint.white} />
      <Path
        d="M4 -52 V-75 C12 -72 16 -64 16 -52 Z M64 0 V-24 H84 V0 Z M10 -34 h8 v-18 h-8 Z"
        fill={ColorPalette.darkBlue100}
      />
      <Path
        d="M-80 -10 H-28 M30 -10 H82 M-22 -12 H24"
        stroke={ColorPalette.darkBlue200}
        strokeWidth={14}
        strokeDasharray="3 5"
      />
      <Path
        d="M-15 -43 H17"
        stroke={ColorPalette.darkBlue200}
        strokeWidth={12}
        strokeDasharray="2.5 4"
      />
      <Path
        d="M-88 -24 H88 M-28 -34 H28 M-20 -53 H20"
        stroke={ColorPalette.darkBlue100}
        strokeWidth={2}
      />
      <Path d="M0 -84 V-92" stroke={paint.steel} strokeWidth={3} strokeLinecap="round" />
    </G>
  );
}

/**
 * The darker right half is painted over the full shape and must share its edge and tip.
 */
function Obelisk() {
  return (
    <G>
      <Path d="M-6 0 L-4 -92 L0 -100 L4 -92 L6 0 Z" fill={paint.white} />
      <Path d="M0 0 V-100 L4 -92 L6 0 Z" fill={ColorPalette.darkBlue100} />
    </G>
  );
}

/**
 * Each column of lit windows is a dashed line, 2 high and repeating every 9, and stops 2 to 4
 * below the roof of its step. A changed step needs a changed column.
 */
function SteppedTower() {
  return (
    <G>
      <Path d="M-16 0 V-58 H-8 V-78 H-2 V-92 H10 V-70 H16 V0 Z" fill={paint.ink} />
      <Path d="M6 0 V-92 H10 V-70 H16 V0 Z" fill={ColorPalette.darkBlue900} />
      <Path d="M1 -92 V-112 M7 -92 V-110" stroke={paint.white} strokeWidth={1.8} />
      <Path
        d="M-11 -4 V-56 M-4 -4 V-74 M3 -4 V-88 M11 -4 V-66"
        stroke={paint.gold}
        strokeWidth={2.5}
        strokeDasharray="2 7"
      />
    </G>
  );
}

/**
 * The braces are two mirrored zigzags that turn near the edges. The half width shrinks from 13 to
 * 8 over 80, so at 26 it is 11.4 and the turn is at 11. Without the empty fill, the zigzags would
 * be filled black.
 */
function BracedTower() {
  return (
    <G>
      <Path d="M-13 0 L-8 -80 H8 L13 0 Z" fill={paint.steelShade} />
      <Path
        d="M-13 0 L11 -26 L-10 -52 L8 -80 M13 0 L-11 -26 L10 -52 L-8 -80"
        fill="none"
        stroke={paint.ink}
        strokeWidth={1.6}
      />
      <Path d="M-4 -80 V-100 M4 -80 V-100" stroke={paint.white} strokeWidth={1.8} />
    </G>
  );
}

/** Two round towers of balconies. */
function CornCobs() {
  // Each line is 20 wide on a tower of 18, so the balconies stick out by 1 at both sides. They are
  // 2 thick and repeat every 5, which gives 11 over the length of 52.
  return (
    <G>
      <Path d="M-21 0 V-56 H-3 V0 Z M3 0 V-56 H21 V0 Z" fill={paint.stoneShade} />
      <Path
        d="M-12 -4 V-56 M12 -4 V-56"
        stroke={ColorPalette.warmGrey500}
        strokeWidth={20}
        strokeDasharray="2 3"
      />
      <Path d="M-15 -60 h6 v4 h-6 Z M9 -60 h6 v4 h-6 Z" fill={paint.stoneDark} />
    </G>
  );
}

/** The elevated railway. */
function RaisedTrain() {
  return (
    <G>
      <Path d="M-720 -14 H720" stroke={paint.ink} strokeWidth={5} />
      <Path d="M-720 0 H720" stroke={paint.ink} strokeWidth={28} strokeDasharray="5 55" />
      <Path
        d="M-74 -18 v-19 a4 4 0 0 1 4 -4 h42 v23 Z M-25 -18 v-23 h46 v23 Z M24 -18 v-23 h42 a4 4 0 0 1 4 4 v19 Z"
        fill={ColorPalette.steelGrey100}
      />
      <Path d="M-68 -31 H66" stroke={paint.ink} strokeWidth={8} strokeDasharray="8 4" />
      <Path d="M-74 -22 H70" stroke={paint.red} strokeWidth={2.5} />
    </G>
  );
}
