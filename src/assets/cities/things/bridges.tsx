/*
 * Draws bridges whose decks run from -720 to 720, so that they cross the whole landscape. Small
 * helpers turn a few measures into path strings for cables, hangers and arches, and the components
 * stroke these together with fixed towers and piers. Curves are drawn as quadratic paths while
 * hanger ends are computed separately, so a curve and its formula must change together.
 */
import { G, Path } from 'react-native-svg';

import { ColorPalette } from '@/theme';

import { paint } from './paint';

/** Two towers, 150 apart, and the cables between them. */
const suspensionBridge = (color: string, shade: string) =>
  function SuspensionBridge() {
    const hangers = [];
    for (let x = -170; x <= 170; x += 10) {
      if (Math.abs(Math.abs(x) - 75) > 4) hangers.push(`M${x} -22 V${cableHeight(x).toFixed(1)}`);
    }
    return (
      <G fill="none">
        <Path d={hangers.join('')} stroke={color} strokeWidth={1} />
        <Path
          d="M-180 -24 Q-110 -32 -75 -88 Q0 32 75 -88 Q110 -32 180 -24"
          stroke={color}
          strokeWidth={2.5}
        />
        <Path d="M-720 -20 H720" stroke={shade} strokeWidth={5} />
        <Path d="M-80 8 V-90 M-70 8 V-90 M70 8 V-90 M80 8 V-90" stroke={color} strokeWidth={4.5} />
        <Path
          d="M-80 -86 h10 M-80 -68 h10 M-80 -48 h10 M70 -86 h10 M70 -68 h10 M70 -48 h10 M-80 -6 h10 M70 -6 h10"
          stroke={shade}
          strokeWidth={4}
        />
      </G>
    );
  };

/** The height of the main cable at x. */
function cableHeight(x: number): number {
  // Between the towers this is the parabola of the drawn cable: -28 in the middle and -88 at 75.
  // Outside, t runs from 0 at the tower to 1 at x 180, where the height is -24; at x 110, t is 1/3
  // and the result about -52.4. Beyond 180 the formula no longer follows the cable.
  const distance = Math.abs(x);
  if (distance <= 75) return -28 - 60 * (distance / 75) ** 2;
  const t = (distance - 75) / 105;
  return -88 + 64 * (1 - (1 - t) ** 2);
}

/**
 * The colours are bound once when the module loads, so the resulting drawings need no arguments.
 */
export const RedBridge = suspensionBridge(ColorPalette.orange500, ColorPalette.orange700);
export const SteelBridge = suspensionBridge(paint.steelShade, paint.ink);

/**
 * Zero is left out because that cable would run down the mast itself. The outermost cables start
 * 20 below top and end at full reach: around x -64 with top -96 and reach 60, the last one runs
 * from -64 -76 to -4 -14.
 */
const fan = (x: number, top: number, reach: number, deck: number) =>
  [-5, -4, -3, -2, -1, 1, 2, 3, 4, 5]
    .map(i => `M${x} ${top + Math.abs(i) * 4} L${x + (i * reach) / 5} ${deck}`)
    .join('');

/** White cables fan out from two towers that stand with their legs apart. */
export function FannedBridge() {
  // The deck is painted over the lower cable ends and the towers over the upper ones. The two fans
  // stop at -4 and 4, so they never cross in the middle.
  return (
    <G fill="none">
      <Path
        d={fan(-64, -96, 60, -14) + fan(64, -96, 60, -14)}
        stroke={paint.white}
        strokeWidth={1.2}
      />
      <Path d="M-720 -12 H720" stroke={paint.steelShade} strokeWidth={5} />
      <Path
        d="M-76 6 L-64 -60 L-52 6 M-64 -58 V-104 M52 6 L64 -60 L76 6 M64 -58 V-104"
        stroke={paint.stone}
        strokeWidth={5}
      />
    </G>
  );
}

/** One leaning mast holds the whole bridge. */
export function MastBridge() {
  return (
    <G fill="none">
      <Path d={fan(4, -100, 110, -10)} stroke={paint.white} strokeWidth={1.2} />
      <Path d="M-720 -8 H720" stroke={paint.stoneShade} strokeWidth={5} />
      <Path
        d="M-6 6 L4 -106 L8 6"
        fill={paint.white}
        stroke={paint.white}
        strokeWidth={3}
        strokeLinejoin="round"
      />
    </G>
  );
}

/**
 * The left ends of spans that are 60 wide. The last one ends at 150, which is why that pier is
 * added by hand.
 */
const SPANS = [-150, -90, -30, 30, 90];

export function TrussBridge() {
  return (
    <G fill="none">
      <Path
        d={SPANS.map(x => `M${x} -10 V14`).join('') + 'M150 -10 V14'}
        stroke={paint.stoneDark}
        strokeWidth={8}
      />
      <Path
        d={SPANS.map(
          x =>
            `M${x} -12 L${x + 10} -30 H${x + 50} L${x + 60} -12 M${x + 10} -30 L${x + 20} -12 L${x + 30} -30 L${x + 40} -12 L${x + 50} -30`,
        ).join('')}
        stroke={paint.brickShade}
        strokeWidth={2.5}
      />
      <Path d="M-720 -12 H720" stroke={paint.trunk} strokeWidth={4} />
    </G>
  );
}

/**
 * A quadratic curve rises only half as high as its control point, hence the doubled height below.
 * For an arch from -110 to -10 with height 42, the control point is at -102 and the top at -60;
 * the hanger at x -100 ends at -33.1.
 */
const arch = (from: number, to: number, height: number) => {
  const middle = (from + to) / 2;
  const hangers = [];
  for (let x = from + 10; x < to; x += 10) {
    const y = -18 - height * (1 - ((x - middle) / (middle - from)) ** 2);
    hangers.push(`M${x} -18 V${y.toFixed(1)}`);
  }
  return `M${from} -18 Q${middle} ${-18 - 2 * height} ${to} -18${hangers.join('')}`;
};

export function TwinArchBridge() {
  return (
    <G fill="none">
      <Path
        d={arch(-110, -10, 42) + arch(0, 100, 42)}
        stroke={paint.steelShade}
        strokeWidth={2.5}
      />
      <Path d="M-720 -18 H720" stroke={paint.ink} strokeWidth={5} />
      <Path
        d="M-170 -16 V10 M-110 -16 V10 M-5 -16 V10 M100 -16 V10 M160 -16 V10"
        stroke={paint.stoneDark}
        strokeWidth={8}
      />
    </G>
  );
}

/** The arch carries the road from below. */
export function GorgeBridge() {
  // The posts follow the lower rib closely, ending at -40 in the middle and at -12.2 at x 70. The
  // rib is painted later and covers their feet.
  const posts = [];
  for (let x = -70; x <= 70; x += 14) {
    posts.push(`M${x} -46 V${(-40 + 40 * (x / 84) ** 2).toFixed(1)}`);
  }
  return (
    <G fill="none">
      <Path d={posts.join('')} stroke={paint.copperShade} strokeWidth={2} />
      <Path
        d="M-84 0 Q0 -84 84 0 M-84 -8 Q0 -92 84 -8"
        stroke={paint.copperShade}
        strokeWidth={3.5}
      />
      <Path d="M-720 -50 H720" stroke={paint.steelShade} strokeWidth={5} />
    </G>
  );
}
