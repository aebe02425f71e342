/*
 * Defines city scenes keyed by three-letter airport code, together with the SVG drawings that
 * appear only in them. A scene pairs a sky name with a list of entries; an entry is a component
 * plus up to three optional numbers, which read as x, y and scale. Entries run from backdrop to
 * foreground, mixing shared pieces with the local functions below the table. Local drawings are
 * centred near x = 0 with their foot near y = 0, and negative y goes up. They keep no state and
 * take no props, so a scene's look depends on its entries and their order.
 */
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';

import { ColorPalette } from '@/theme';

import type { Scene } from '../scene';
import { TrussBridge } from '../things/bridges';
import { Bank, Meadow, Sand, Water } from '../things/lands';
import { paint } from '../things/paint';
import { Palms, TallPalm, Trees } from '../things/plants';
import { BigWheel } from '../things/rides';
import { Downtown, SmallTown } from '../things/skylines';
import { PirateShip, Yacht } from '../things/vessels';

/**
 * The table can name functions declared further down because function declarations are hoisted;
 * turning one into a const arrow function would throw when the module loads. The satisfies check
 * validates the entries while keeping the exact airport keys in the type. Order matters: in BNA
 * the Bank follows TrussBridge, and Guitar and Trees follow the Bank so that they stand in front
 * of it.
 */
export const americanSouth = {
  BNA: {
    sky: 'evening',
    things: [
      [Downtown, 0, 0, 0.9],
      [TwinSpireTower, -40],
      [Water],
      [TrussBridge, 0, 6],
      [Bank, 0, 6],
      [Guitar, 80, 30],
      [Trees, -130, 28],
    ],
  },
  MYR: {
    sky: 'day',
    things: [[Water], [Pier, 100, 4, 1.2], [Sand], [BigWheel, -40, 18, 1.2], [Palms, -120, 20]],
  },
  MCO: {
    sky: 'day',
    things: [
      [Coaster, -20],
      [Meadow],
      [Palms, 140, 8, 1.2],
      [Water, 0, 14],
      [Fountain, 60, 20],
      [SwanBoat, -60, 28, 0.8],
    ],
  },
  TPA: {
    sky: 'day',
    things: [
      [Downtown, 100, 0, 0.8],
      [Minarets, -50, 2],
      [Water],
      [PirateShip, 90, 20],
      [Palms, -150, 4],
    ],
  },
  RSW: {
    sky: 'morning',
    things: [
      [Water],
      [Sand],
      [IronLighthouse, -30, 14],
      [Palms, -76, 18],
      [Parasol, 66, 18],
      [TallPalm, 130, 18],
    ],
  },
  FLL: {
    sky: 'day',
    things: [
      [SmallTown, 40],
      [Water],
      [Yacht, 10, 10, 1.2],
      [Sand],
      [Palms, -130, 20, 1.3],
      [TallPalm, 140, 20],
    ],
  },
  MIA: {
    sky: 'day',
    things: [
      [Meadow],
      [DecoHotels, -30, 4],
      [Sand],
      [Palms, 116, 16, 1.3],
      [LifeguardHut, 66, 22],
      [TallPalm, -140, 18],
    ],
  },
} satisfies Record<string, Scene>;

function TwinSpireTower() {
  return (
    <G>
      <Path
        d="M-18 0 V-66 L-14 -72 V-100 L-8 -74 H8 L14 -100 V-72 L18 -66 V0 Z"
        fill={paint.steel}
      />
      <Path d="M4 0 V-74 H8 L14 -100 V-72 L18 -66 V0 Z" fill={paint.steelShade} />
      <Path
        d="M-12 -4 V-64 M-4 -4 V-68 M4 -4 V-68 M12 -4 V-64"
        stroke={ColorPalette.lightBlue100}
        strokeWidth={3}
        strokeDasharray="3 4"
      />
    </G>
  );
}

/**
 * Rotation turns about (0, 0), the bottom of the body, so the foot stays put while the neck leans
 * right: the head's top at (0, -106) lands near (50, -94). The neck is drawn before the body,
 * which hides its lower end, and the strings come last to cross the sound hole.
 */
function Guitar() {
  return (
    <G transform="rotate(28)">
      <Path d="M-3 -50 H3 V-92 H-3 Z" fill={paint.trunk} />
      <Path d="M-6 -92 H6 L5 -106 H-5 Z" fill={ColorPalette.warmGrey900} />
      <Path
        d="M0 0 C-26 0 -26 -26 -16 -30 C-20 -44 -14 -52 0 -52 C14 -52 20 -44 16 -30 C26 -26 26 0 0 0 Z"
        fill={ColorPalette.orange400}
      />
      <Circle cx={0} cy={-32} r={7} fill={ColorPalette.warmGrey900} />
      <Path d="M-8 -12 H8" stroke={ColorPalette.warmGrey900} strokeWidth={4} />
      <Path d="M-1.5 -12 V-100 M1.5 -12 V-100" stroke={ColorPalette.yellow100} strokeWidth={0.8} />
    </G>
  );
}

/**
 * Posts end alternately at 12 and 14, which keeps their feet from forming a straight line. Their
 * tops reach -6, inside the deck that spans -9 to -4, so no gap shows between them.
 */
function Pier() {
  return (
    <G>
      <Path
        d="M-54 12 V-6 M-36 14 V-6 M-18 12 V-6 M0 14 V-6 M18 12 V-6 M36 14 V-6 M54 12 V-6"
        stroke={paint.trunk}
        strokeWidth={2.5}
      />
      <Path d="M-64 -9 h132 v5 h-132 Z" fill={ColorPalette.warmGrey600} />
      <Path d="M-58 -9 V-22 H-26 V-9 Z" fill={paint.white} />
      <Path d="M-62 -21 L-42 -34 L-22 -21 Z" fill={paint.red} />
    </G>
  );
}

/**
 * The group's fill="none" is needed because SVG fills paths with black by default, which would
 * turn the open track curve into a solid shape. Supports stop at x = -30 and resume at 60, leaving
 * room for the loop. The train is one thick dashed stroke along the first crest: 10 on and 2 off
 * gives separate cars.
 */
function Coaster() {
  return (
    <G fill="none">
      <Path
        d="M-130 4 V-8 M-110 4 V-22 M-90 4 V-46 M-70 4 V-66 M-50 4 V-50 M-30 4 V-20 M60 4 V-20 M80 4 V-42 M100 4 V-48 M120 4 V-28 M140 4 V-6"
        stroke={paint.white}
        strokeWidth={2}
      />
      <Path
        d="M-150 2 C-110 0 -100 -68 -70 -68 C-40 -68 -40 -4 6 -4 C40 -4 44 -62 10 -62 C-24 -62 -20 -4 14 -4 C60 -4 60 -50 92 -50 C120 -50 120 2 160 2"
        stroke={paint.red}
        strokeWidth={4}
      />
      <Path
        d="M-92 -57 C-84 -68 -74 -74 -62 -70"
        stroke={ColorPalette.lightBlue800}
        strokeWidth={9}
        strokeDasharray="10 2"
      />
    </G>
  );
}

/**
 * Body, neck and head are one closed outline, with the beak and the blue shape painted over it.
 * The blue path has no Z; filling closes it with a straight line along y = -6.
 */
function SwanBoat() {
  return (
    <G>
      <Path
        d="M-24 -6 C-10 -4 8 -2 12 -14 C14 -22 10 -28 14 -32 C20 -36 26 -30 22 -26 C18 -22 24 -14 20 -4 C16 6 -16 8 -24 -6 Z"
        fill={paint.white}
      />
      <Path d="M22 -30 L29 -27 L21 -26 Z" fill={paint.gold} />
      <Path d="M-14 -6 C-8 -16 4 -14 6 -6" fill={ColorPalette.darkBlue100} />
    </G>
  );
}

/**
 * The jets inherit no fill and round caps from the group, while the ellipse sets its own fill to
 * become the pool. Jets are mirrored pairs landing at 16 and 8 on either side of the stem, so move
 * both halves together.
 */
function Fountain() {
  return (
    <G fill="none" strokeLinecap="round">
      <Path
        d="M0 0 V-34 M0 -30 C-4 -44 -14 -40 -16 0 M0 -30 C4 -44 14 -40 16 0 M0 -24 C-2 -30 -7 -28 -8 0 M0 -24 C2 -30 7 -28 8 0"
        stroke={paint.white}
        strokeWidth={2.5}
        opacity={0.9}
      />
      <Ellipse cx={0} cy={1} rx={26} ry={4} fill={paint.white} opacity={0.7} />
    </G>
  );
}

/**
 * Tower shafts, domes and dome shading are each built as one path string from the same list, so
 * moving a tower means changing a single number.
 */
function Minarets() {
  // Even indexes get the tall top of -54 and odd ones -40. For index 1, x = -33 and top = -40: the
  // shaft runs from -40 to -26 across, and the dome's tip is 30 higher, at -70.
  const towers = [-66, -33, 0, 33, 66].map((x, index) => ({ x, top: index % 2 === 0 ? -54 : -40 }));
  // Domes are 16 wide on shafts of 14, leaving a lip of 1 on both sides. The shading path repeats
  // the right-hand curve of the dome with the same control points, so the two must change
  // together.
  return (
    <G>
      <Path d="M-80 0 V-26 H80 V0 Z" fill={paint.brick} />
      <Path
        d={towers.map(({ x, top }) => `M${x - 7} 0 V${top} H${x + 7} V0 Z`).join('')}
        fill={paint.brickShade}
      />
      <Path
        d={towers
          .map(
            ({ x, top }) =>
              `M${x - 8} ${top} C${x - 16} ${top - 16} ${x - 4} ${top - 20} ${x} ${top - 30} C${x + 4} ${top - 20} ${x + 16} ${top - 16} ${x + 8} ${top} Z`,
          )
          .join('')}
        fill={ColorPalette.steelGrey100}
      />
      <Path
        d={towers
          .map(
            ({ x, top }) =>
              `M${x} ${top} V${top - 30} C${x + 4} ${top - 20} ${x + 16} ${top - 16} ${x + 8} ${top} Z`,
          )
          .join('')}
        fill={paint.rock}
      />
      <Path d="M-80 -10 H80 M-80 -27 H80" stroke={paint.white} strokeWidth={2.5} />
      <Path
        d="M-74 -18 H76"
        stroke={ColorPalette.yellow100}
        strokeWidth={9}
        strokeDasharray="4 7"
      />
    </G>
  );
}

/**
 * The crossbars are fitted to the slanting legs, which narrow from 18 at the ground to 5 at -74.
 * At -18 a leg is about 14.8 from the centre, hence the bar from -15 to 15; a new slant needs new
 * bar lengths.
 */
function IronLighthouse() {
  return (
    <G>
      <Path
        d="M-18 0 L-5 -74 M18 0 L5 -74 M-15 -18 H15 M-12 -36 H12 M-9 -54 H9 M-18 0 L12 -36 L-9 -54 M18 0 L-12 -36 L9 -54"
        fill="none"
        stroke={paint.brickShade}
        strokeWidth={2}
      />
      <Rect x={-3} y={-74} width={6} height={74} fill={paint.brick} />
      <Path d="M-10 -78 h20 v4 h-20 Z M-8 -90 L0 -98 L8 -90 Z" fill={paint.brickShade} />
      <Rect x={-5} y={-90} width={10} height={12} fill={ColorPalette.yellow300} />
    </G>
  );
}

/**
 * The pole is drawn first so that the canopy, about 33 high at its crown, hides its top end at
 * -26. The white panel's lower corners lie close to the canopy's tilted bottom edge.
 */
function Parasol() {
  return (
    <G>
      <Path d="M-26 3 h30 v4 h-30 Z" fill={ColorPalette.lightBlue400} />
      <Path d="M0 6 L8 -26" stroke={paint.white} strokeWidth={2.5} />
      <Path d="M-17 -18 C-14 -40 22 -40 33 -6 Z" fill={paint.red} />
      <Path d="M-2 -14 C0 -30 4 -33 8 -33 C14 -32 18 -22 18 -10 Z" fill={paint.white} />
    </G>
  );
}

/**
 * Three blocks stand 2 apart, each with a white fin and a red stripe down the fin's middle, such
 * as x = -58 between -63 and -53. Window rows are 12 apart and stop short of the fin on both
 * sides; a taller block needs extra rows added by hand.
 */
function DecoHotels() {
  return (
    <G>
      <Path d="M-84 0 V-44 H-32 V0 Z" fill={ColorPalette.red100} />
      <Path d="M-30 0 V-58 H24 V0 Z" fill={ColorPalette.yellow100} />
      <Path d="M26 0 V-40 H80 V0 Z" fill={ColorPalette.green100} />
      <Path
        d="M-63 0 V-56 H-53 V0 Z M-10 0 V-74 L-3 -80 L4 -74 V0 Z M48 0 V-52 H58 V0 Z"
        fill={paint.white}
      />
      <Path
        d="M-82 -10 H-64 M-82 -22 H-64 M-82 -34 H-64 M-52 -10 H-34 M-52 -22 H-34 M-52 -34 H-34 M-28 -10 H-12 M-28 -22 H-12 M-28 -34 H-12 M-28 -46 H-12 M6 -10 H22 M6 -22 H22 M6 -34 H22 M6 -46 H22 M28 -10 H46 M28 -22 H46 M60 -10 H78 M60 -22 H78"
        stroke={ColorPalette.lightBlue200}
        strokeWidth={6}
      />
      <Path
        d="M-58 -8 V-50 M-3 -10 V-70 M53 -8 V-46"
        stroke={ColorPalette.red300}
        strokeWidth={2.5}
      />
    </G>
  );
}

/**
 * The feet stand at y = 6, below the origin, so the hut sits lower than its scene position
 * suggests. The platform from -17 to -13 covers the leg tops at -14, and the roof overlaps the
 * wall by 1 to avoid a seam.
 */
function LifeguardHut() {
  return (
    <G>
      <Path d="M-14 6 L-10 -14 M14 6 L10 -14 M16 -14 L30 6" stroke={paint.white} strokeWidth={3} />
      <Path d="M-18 -17 h36 v4 h-36 Z M-12 -17 V-34 H12 V-17 Z" fill={ColorPalette.yellow500} />
      <Path d="M-18 -33 L-8 -44 H8 L18 -33 Z" fill={ColorPalette.red300} />
      <Path d="M-5 -30 h10 v9 h-10 Z" fill={ColorPalette.lightBlue500} />
    </G>
  );
}
