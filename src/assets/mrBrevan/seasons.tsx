/*
 * Supplies what changes with the season: the things Mr. Brevan wears or holds, and what floats
 * around him. `outfits` is a table of ready elements that the scenes pass on to him, while `Air`
 * picks its drawing when it renders. Hats and glasses are drawn around the middle of the head,
 * held things around the point where the wing grips them. The maple leaf serves twice, large in
 * the wing and small in the air.
 */
import type { ReactNode } from 'react';
import { Circle, Ellipse, G, Line, Path, Polygon, Rect } from 'react-native-svg';

import { ColorPalette } from '@/theme';

import { owl } from './colors';
import { Joint } from './Joint';

export type SeasonName = 'winter' | 'spring' | 'summer' | 'fall';

interface Outfit {
  onHead?: ReactNode;
  /** Held in the right wing. */
  inWing?: ReactNode;
}

/**
 * The elements are created while the module loads, before the lines below have run. That works
 * because the drawings are hoisted function declarations; as `const` arrow functions they would
 * not be initialised yet. `HALF_A_LEAF` is a constant, but it is read later, when `MapleLeaf`
 * renders.
 */
export const outfits: Record<SeasonName, Outfit> = {
  winter: { onHead: <WoolCap /> },
  spring: { inWing: <Tulip /> },
  summer: {
    onHead: (
      <>
        <Sunglasses />
        <StrawHat />
      </>
    ),
  },
  fall: {
    inWing: (
      <Joint x={2} y={-10} angle={20}>
        <G transform="scale(0.8)">
          <MapleLeaf color={ColorPalette.orange500} />
        </G>
      </Joint>
    ),
  },
};

function WoolCap() {
  // The bobble goes first, so that the cap covers its lower edge. The band goes last and hides the
  // straight bottom of the cap at y = -30.
  return (
    <G>
      <Circle cx={0} cy={-66} r={9} fill={ColorPalette.yellow300} />
      <Path d="M-29 -30 C-29 -70 29 -70 29 -30 Z" fill={ColorPalette.red500} />
      <Rect x={-33} y={-40} width={66} height={14} rx={7} fill={ColorPalette.red700} />
    </G>
  );
}

function StrawHat() {
  // The brim is painted over the ribbon. In the middle it starts at y = -37, so 5 of the ribbon's
  // 10 units stay visible.
  return (
    <G>
      <Path d="M-28 -32 C-28 -70 28 -70 28 -32 Z" fill={ColorPalette.yellow300} />
      <Rect x={-28} y={-42} width={56} height={10} fill={owl.scarf} />
      <Ellipse cx={0} cy={-30} rx={54} ry={7} fill={ColorPalette.yellow300} />
    </G>
  );
}

function Sunglasses() {
  // The glints are shifted by 42, like the lenses, and not mirrored, so the light falls on both
  // from the same side.
  return (
    <G>
      <Rect x={-39} y={-15} width={36} height={31} rx={13} fill={owl.ink} />
      <Rect x={3} y={-15} width={36} height={31} rx={13} fill={owl.ink} />
      <Line x1={-6} y1={-5} x2={6} y2={-5} stroke={owl.ink} strokeWidth={5} />
      <G stroke={ColorPalette.darkBlue300} strokeWidth={4} strokeLinecap="round">
        <Line x1={-28} y1={2} x2={-22} y2={-4} />
        <Line x1={14} y1={2} x2={20} y2={-4} />
      </G>
    </G>
  );
}

function Tulip() {
  // The blossom is painted over the top of the stalk. Its outline has the colour of its filling
  // and just rounds the tips.
  return (
    <G>
      <Path d="M0 -4 Q16 -6 17 -24 Q2 -20 0 -4 Z" fill={ColorPalette.green600} />
      <Line
        x1={0}
        y1={12}
        x2={0}
        y2={-34}
        stroke={ColorPalette.green600}
        strokeWidth={4}
        strokeLinecap="round"
      />
      <Path
        d="M-12 -56 L-5 -47 L0 -58 L5 -47 L12 -56 V-42 A12 12 0 0 1 -12 -42 Z"
        fill={ColorPalette.red400}
        stroke={ColorPalette.red400}
        strokeWidth={2}
        strokeLinejoin="round"
      />
    </G>
  );
}

// The right half of a maple leaf, from the tip down to the stem. The left half mirrors it.
const HALF_A_LEAF = [
  [0, -46],
  [5, -36],
  [11, -39],
  [9, -25],
  [16, -31],
  [18, -26],
  [26, -27],
  [22, -18],
  [25, -15],
  [11, -5],
  [12, -1],
  [0, -3],
] as const;

function MapleLeaf({ color }: { color: string }) {
  // The mirrored half is reversed, so the outline runs down the right side and back up the left.
  // Without that, it would jump from the stem to the tip and cross itself. `map` returns a new
  // array, so `reverse` leaves the constant as it is.
  const outline = [...HALF_A_LEAF, ...HALF_A_LEAF.map(([x, y]) => [-x, y] as const).reverse()];
  return (
    <G stroke={color} strokeWidth={3} strokeLinecap="round" strokeLinejoin="round">
      <Polygon points={outline.map(([x, y]) => `${x},${y}`).join(' ')} fill={color} />
      <Line x1={0} y1={-4} x2={0} y2={22} />
    </G>
  );
}

/**
 * Two places on either side, with the middle left free for Mr. Brevan. `Air` uses `y` as the React
 * key, so no two entries may share it.
 */
const DRIFTING = [
  { x: -84, y: -186, angle: 20 },
  { x: -68, y: -134, angle: -30 },
  { x: 78, y: -194, angle: 60 },
  { x: 84, y: -142, angle: -50 },
];

/** What is in the air around Mr. Brevan: snow, petals or leaves, and the sun in summer. */
export function Air({ season }: { season: SeasonName }) {
  if (season === 'summer') return <Sun />;
  return DRIFTING.map(({ x, y, angle }) => (
    <Joint key={y} x={x} y={y} angle={angle}>
      {season === 'winter' && <Snowflake />}
      {season === 'spring' && <Ellipse rx={6} ry={3.5} fill={ColorPalette.red200} />}
      {season === 'fall' && (
        <G transform="scale(0.4)">
          <MapleLeaf color={ColorPalette.yellow800} />
        </G>
      )}
    </Joint>
  ));
}

function Snowflake() {
  // Three strokes through zero, 60 degrees apart and about 12 long.
  return (
    <Path
      d="M0 -6 V6 M-5.2 -3 L5.2 3 M-5.2 3 L5.2 -3"
      stroke={ColorPalette.lightBlue200}
      strokeWidth={2.5}
      strokeLinecap="round"
    />
  );
}

function Sun() {
  // The rays lie between 17 and 25 units from the centre, which leaves a gap of 4 around the disc.
  return (
    <Joint x={-76} y={-180}>
      <Circle r={13} fill={ColorPalette.yellow500} />
      {[0, 45, 90, 135, 180, 225, 270, 315].map(angle => (
        <Joint key={angle} x={0} y={0} angle={angle}>
          <Rect x={-2} y={-25} width={4} height={8} rx={2} fill={ColorPalette.yellow500} />
        </Joint>
      ))}
    </Joint>
  );
}
