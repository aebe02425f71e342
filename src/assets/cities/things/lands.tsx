/*
 * Draws the ground, water and heights that other things stand on or in front of. A factory builds
 * most grounds from a colour, a level, a wave height and a sideways shift, and fills them down to
 * 300. Water is the exception that takes its colour from the air.
 */
import { G, Path, Rect } from 'react-native-svg';

import { ColorPalette } from '@/theme';

import type { Air } from '../scene';
import { paint } from './paint';

/** How far the landscape extends to each side. */
export const EDGE = 720;

/** Ground with waves that are 180 wide. */
const land = (fill: string, { y = 0, height = 0, shift = 0 }) =>
  function Land() {
    // The first curve is a crest and each t mirrors the one before, so crests and troughs
    // alternate, half of height above and below y. The 18 halves are 1620 wide and start at -720 -
    // shift, so a shift above 180 would leave the right edge bare.
    const waves = `q45 ${-height} 90 0 ${'t90 0'.repeat(17)}`;
    return <Path d={`M${-EDGE - shift} ${y} ${waves} V300 H${-EDGE} Z`} fill={fill} />;
  };

/**
 * Six repeats of 244 lead from -740 to 724, just past both edges.
 */
export function Hills() {
  return (
    <Path d={`M-740 4 ${'q70 -62 140 0 q52 -34 104 0'.repeat(6)} Z`} fill={ColorPalette.green200} />
  );
}

export const Meadow = land(paint.grass, { height: 7 });
export const Bank = land(paint.grassShade, { y: 16, height: 5, shift: 60 });
export const Sand = land(paint.sand, { y: 16, height: 6, shift: 30 });
export const Snow = land(paint.white, { y: 2, height: 8, shift: 20 });
/**
 * The empty object is needed, since land has defaults for the fields but not for the object
 * itself.
 */
export const Street = land(ColorPalette.steelGrey300, {});
export const Quay = land(paint.stoneDark, { y: 24 });
export const NightStreet = land(ColorPalette.purple900, {});

export function Water({ water }: Air) {
  // The three lines start at different offsets so that their dashes do not line up.
  return (
    <G>
      <Rect x={-EDGE} width={2 * EDGE} height={300} fill={water} />
      <Path
        d={`M${-EDGE} 7 H${EDGE} M${-EDGE + 50} 16 H${EDGE} M${-EDGE + 20} 27 H${EDGE}`}
        stroke={paint.white}
        strokeWidth={2}
        strokeDasharray="22 68"
        strokeLinecap="round"
        opacity={0.55}
      />
    </G>
  );
}

/** Mountains with snow on their sunny side. */
export function Mountains() {
  // Each snow patch starts at the very point of its peak, so a moved peak needs its patch moved
  // too.
  return (
    <G>
      <Path
        d="M-300 16 L-236 -30 L-200 -58 L-160 -26 L-120 -70 L-84 -38 L-46 -78 L-2 -32 L34 -62 L66 -38 L112 -82 L158 -36 L190 -56 L240 -20 L300 16 Z"
        fill={ColorPalette.darkBlue200}
      />
      <Path
        d="M-200 -58 L-184 -44 L-194 -36 L-204 -44 L-216 -36 L-222 -41 Z M-120 -70 L-104 -55 L-114 -46 L-122 -54 L-134 -42 L-143 -45 Z M-46 -78 L-28 -59 L-38 -50 L-46 -58 L-58 -46 L-67 -56 Z M34 -62 L48 -51 L38 -44 L30 -50 L20 -42 L12 -46 Z M112 -82 L132 -62 L122 -52 L112 -60 L100 -46 L90 -60 Z M190 -56 L206 -44 L196 -36 L188 -44 L178 -40 L172 -42 Z"
        fill={paint.white}
      />
    </G>
  );
}

/** A hill for one thing to stand on, 16 above the ground. */
export function Knoll() {
  return (
    <Path d="M-150 44 C-100 30 -76 -16 0 -16 C76 -16 100 30 150 44 Z" fill={paint.grassShade} />
  );
}

export function Islet() {
  return (
    <G>
      <Path d="M-44 6 Q-38 -4 -20 -5 H22 Q38 -4 46 6 Z" fill={paint.rock} />
      <Path d="M-34 -1 Q0 -12 36 -1 Z" fill={paint.grassShade} />
    </G>
  );
}
