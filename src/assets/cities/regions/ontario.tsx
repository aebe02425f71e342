/*
 * Collects the scenes for seven Ontario airports along with their local landmarks. Entries are
 * ordered from far to near, so hills and distant towers come first and boats, chairs or flowers
 * last. The drawings are stateless and mostly use fixed palette colours; the towers across the
 * river are the exception, as they take a haze colour from their props. Two imported helpers,
 * signLetters and discs, supply path strings for some of the shapes.
 */
import { Circle, G, Path } from 'react-native-svg';

import { ColorPalette } from '@/theme';

import type { Air, Scene } from '../scene';
import { SteelBridge, TwinArchBridge } from '../things/bridges';
import { Hills, Islet, Meadow, Water } from '../things/lands';
import { signLetters } from '../things/signLetters';
import { paint } from '../things/paint';
import { discs, Firs, Trees } from '../things/plants';
import { SmallTown } from '../things/skylines';
import { Canoe, Freighter, Sailboat } from '../things/vessels';

/**
 * Some entries are placed relative to others. In YQA the Dock is at y = 16 with its deck reaching
 * 12 lower, and both chairs are at 22, so their feet rest mid-deck; they must follow the Dock if
 * it moves. The first Firs there share x = -120 with the Islet.
 */
export const ontario = {
  YOW: {
    sky: 'day',
    things: [
      [ParliamentHill, -30, 4],
      [Meadow],
      [Trees, 100, 8],
      [Trees, -140, 8],
      [Tulips, 0, 24],
    ],
  },
  YQG: {
    sky: 'evening',
    things: [[SmallTown], [RoundTowers, -10], [SteelBridge], [Water], [Freighter, 30, 18, 0.8]],
  },
  YQA: {
    sky: 'morning',
    things: [
      [Hills],
      [Water],
      [Islet, -120, 6],
      [Firs, -120, 2, 1.1],
      [Canoe, 120, 16],
      [Dock, 0, 16],
      [LakeChair, -24, 22, 1.1],
      [LakeChair, 28, 22, 1.1],
    ],
  },
  YSB: {
    sky: 'day',
    things: [[Hills], [Meadow], [BigCoin, -40, 8], [Firs, 60, 6], [Firs, -130, 8]],
  },
  YTS: {
    sky: 'morning',
    things: [[Hills], [Headframe, -40, 4], [Meadow], [OreCart, 60, 22, 1.2], [Firs, 130, 8]],
  },
  YAM: { sky: 'day', things: [[Hills], [TwinArchBridge], [Water], [Freighter, 20, 16]] },
  YQT: {
    sky: 'morning',
    things: [[SleepingGiant], [Water], [PileLighthouse, 80, 10, 1.2], [Sailboat, -80, 16]],
  },
} satisfies Record<string, Scene>;

/**
 * Light comes from the left, so the right side of each tower is repainted in shade with the same
 * heights and roof tips as the base shapes. The clock face is centred at (0, -69), where its hands
 * meet, and follows the tower shading so that the dark half does not cover it. Wing windows of 8
 * with gaps of 5 fit twice in a line of 22.
 */
function ParliamentHill() {
  return (
    <G>
      <Path
        d="M-72 0 V-34 H72 V0 Z M-11 0 V-80 H11 V0 Z M-76 0 v-42 h16 v42 Z M60 0 v-42 h16 v42 Z"
        fill={paint.stone}
      />
      <Path
        d="M0 0 V-80 H11 V0 Z M68 0 V-42 H76 V0 Z M-68 0 V-42 H-60 V0 Z"
        fill={paint.stoneShade}
      />
      <Path
        d="M-60 -34 L-54 -46 H-11 V-34 Z M60 -34 L54 -46 H11 V-34 Z M-78 -42 L-68 -64 L-58 -42 Z M58 -42 L68 -64 L78 -42 Z M-13 -80 L-4 -104 H4 L13 -80 Z"
        fill={paint.copper}
      />
      <Path
        d="M0 -80 V-104 H4 L13 -80 Z M68 -42 V-64 L78 -42 Z M-68 -42 V-64 L-58 -42 Z"
        fill={paint.copperShade}
      />
      <Path
        d="M-54 -8 V-30 M-42 -8 V-30 M-30 -8 V-30 M-18 -8 V-30 M18 -8 V-30 M30 -8 V-30 M42 -8 V-30 M54 -8 V-30 M-5 -26 V-58 M5 -26 V-58"
        stroke={paint.steel}
        strokeWidth={4}
        strokeDasharray="8 5"
      />
      <Circle cx={0} cy={-69} r={6.5} fill={paint.white} />
      <Path d="M0 -73 V-69 H3 M0 -104 V-116" fill="none" stroke={paint.ink} strokeWidth={1.5} />
      <Path d="M0 -116 h13 v7 h-13 Z" fill={paint.red} />
    </G>
  );
}

/**
 * Flowers are dots made by 0.1 dashes with round caps, 16 apart. Gold starts 8 to the right of
 * red, at -712 instead of -720, so the colours alternate. The green ticks repeat every 8 and
 * therefore fall under every flower; changing one spacing or start breaks this match.
 */
function Tulips() {
  return (
    <G strokeLinecap="round" fill="none">
      <Path d="M-720 0 H720" stroke={paint.leaves} strokeWidth={3} strokeDasharray="1 7" />
      <Path d="M-720 -4 H720" stroke={paint.red} strokeWidth={5} strokeDasharray="0.1 15.9" />
      <Path d="M-712 -4 H720" stroke={paint.gold} strokeWidth={5} strokeDasharray="0.1 15.9" />
    </G>
  );
}

/** The round towers of Detroit, on the far side of the river. */
function RoundTowers({ haze }: Air) {
  // The window bands use the haze colour passed in, so they follow the scene's air rather than a
  // fixed palette entry. A stroke 10 wide with dashes of 1.5 forms level bands narrower than the
  // towers, which leaves their edges dark.
  return (
    <G>
      <Path
        d="M-30 2 V-40 H-14 V2 Z M14 2 V-40 H30 V2 Z M-10 2 V-68 H10 V2 Z"
        fill={paint.steelShade}
      />
      <Path
        d="M-22 0 V-38 M22 0 V-38 M0 0 V-66"
        stroke={haze}
        strokeWidth={10}
        strokeDasharray="1.5 3"
      />
      <Path d="M-4 -68 h8 v-5 h-8 Z" fill={paint.steelShade} />
    </G>
  );
}

/**
 * Here y = 0 is the far edge of the deck, which widens from 58 to 76 on either side as it comes
 * down to 12. The front board and posts continue below that, so the drawing extends downwards from
 * its position.
 */
function Dock() {
  return (
    <G>
      <Path d="M-60 12 V26 M56 12 V26" stroke={paint.trunk} strokeWidth={5} />
      <Path d="M-58 0 H58 L76 12 H-76 Z" fill={ColorPalette.warmGrey400} />
      <Path d="M-76 12 H76 V17 H-76 Z" fill={ColorPalette.warmGrey600} />
    </G>
  );
}

/** A chair of broad slats, seen from the front. */
function LakeChair() {
  // Slats lean outwards towards the top to form a fan, mirrored about the middle one. The arms at
  // -18 are drawn last, and their thick stroke covers the leg tops at -16.
  return (
    <G>
      <Path d="M-15 0 V-16 M15 0 V-16" stroke={paint.redShade} strokeWidth={4} />
      <Path
        d="M-11 -8 L-14 -40 M-5.5 -8 L-7 -45 M0 -8 V-47 M5.5 -8 L7 -45 M11 -8 L14 -40"
        stroke={paint.red}
        strokeWidth={5}
        strokeLinecap="round"
      />
      <Path d="M-13 -26 H13 M-13 -7 H13" stroke={paint.redShade} strokeWidth={3.5} />
      <Path
        d="M-23 -18 h12 M11 -18 h12"
        stroke={paint.red}
        strokeWidth={4.5}
        strokeLinecap="round"
      />
    </G>
  );
}

/**
 * The coin has twelve corners on a circle of radius 38 around (0, -60), offset by 15 degrees so
 * that a flat side faces down: 38 times the cosine of 15 degrees is 36.7. Resizing it means
 * recalculating the corners and the inner ring. The stand's top at -28 is hidden behind the coin's
 * bottom edge at -23.3. The digit's stroke is scaled with it, from 1.4 to about 3.6.
 */
function BigCoin() {
  return (
    <G>
      <Path d="M-12 0 L-6 -28 H6 L12 0 Z" fill={paint.rockShade} />
      <Path
        d="M36.7 -50.2 L26.9 -33.1 L9.8 -23.3 L-9.8 -23.3 L-26.9 -33.1 L-36.7 -50.2 L-36.7 -69.8 L-26.9 -86.9 L-9.8 -96.7 L9.8 -96.7 L26.9 -86.9 L36.7 -69.8 Z"
        fill={ColorPalette.steelGrey100}
        stroke={paint.rock}
        strokeWidth={3}
      />
      <Circle cx={0} cy={-60} r={30} fill="none" stroke={paint.rock} strokeWidth={1.5} />
      <Path
        d="M-18 -42 V-53 L-9 -58 V-53 L0 -58 V-53 H6 V-76 H11 V-53 H19 V-42 Z"
        fill={paint.rockShade}
      />
      <G transform="translate(-14, -82) scale(2.6)">
        <Path d={signLetters('5')} fill="none" stroke={paint.rockShade} strokeWidth={1.4} />
      </G>
    </G>
  );
}

/**
 * The braces go first so that the tower and its cab hide the upper end of the long one; the short
 * one branches off it near (14, -64). The wheel's centre sits on the cab's right edge at x = 14.
 * Windows repeat every 16, giving four between -8 and -64.
 */
function Headframe() {
  return (
    <G>
      <Path d="M8 -76 L44 0 M14 -64 L34 0" stroke={paint.rockShade} strokeWidth={4} />
      <Path d="M-16 0 V-72 H10 V0 Z" fill={paint.white} />
      <Path d="M2 0 V-72 H10 V0 Z" fill={paint.rock} opacity={0.6} />
      <Path d="M-20 -72 H14 V-86 L-3 -94 L-20 -86 Z" fill={paint.redShade} />
      <Path d="M-9 -8 V-64" stroke={paint.steel} strokeWidth={5} strokeDasharray="7 9" />
      <Circle cx={14} cy={-78} r={7} fill="none" stroke={paint.ink} strokeWidth={2.5} />
      <Path d="M-48 0 V-22 L-32 -32 L-16 -22 V0 Z" fill={paint.redShade} />
    </G>
  );
}

/**
 * The gold load is painted before the cart body, whose rim at -16 hides the lower part of the
 * lumps. The wheels come last, over the bottom of the body.
 */
function OreCart() {
  return (
    <G>
      <Path d="M-60 4 H60" stroke={paint.trunk} strokeWidth={2} />
      <Path d={discs([-9, -17, 5], [0, -20, 6], [9, -17, 5])} fill={paint.gold} />
      <Path d="M-18 -16 H18 L13 -1 H-13 Z" fill={paint.ink} />
      <Path d={discs([-8, 0, 4], [8, 0, 4])} fill={paint.steel} />
    </G>
  );
}

/** A headland that looks like a sleeping giant. */
function SleepingGiant() {
  // Both layers start at (-190, 4) and end at (184, 4), so the darker lower slope fits the
  // headland's outline; move these ends together. The humps of the upper edge make the figure, so
  // small changes there alter the likeness.
  return (
    <G>
      <Path
        d="M-190 4 C-176 -2 -168 -10 -158 -12 C-152 -30 -134 -34 -126 -26 C-122 -22 -122 -16 -114 -16 C-106 -18 -104 -24 -96 -28 C-80 -46 -50 -46 -34 -34 C-24 -26 -10 -26 2 -26 C24 -26 40 -22 58 -24 C72 -32 84 -30 92 -22 C112 -18 128 -16 142 -18 C150 -26 158 -24 162 -14 L184 4 Z"
        fill={ColorPalette.darkBlue400}
      />
      <Path
        d="M-190 4 C-150 -6 -110 -4 -70 -12 C-20 -16 40 -8 90 -10 C130 -10 160 -4 184 4 Z"
        fill={ColorPalette.darkBlue500}
      />
    </G>
  );
}

/**
 * The hut stands on legs between 8 and -8, so its floor is above the origin. The white walls and
 * lantern are one path; the roof painted after them rises to -40 and covers the lantern's foot at
 * -38.
 */
function PileLighthouse() {
  return (
    <G>
      <Path d="M-14 8 L-10 -8 M14 8 L10 -8 M0 8 V-8" stroke={paint.ink} strokeWidth={2.5} />
      <Path d="M-15 -8 V-26 H15 V-8 Z M-6 -38 V-50 H6 V-38 Z" fill={paint.white} />
      <Path d="M-18 -25 L-7 -40 H7 L18 -25 Z M-8 -50 L0 -58 L8 -50 Z" fill={paint.red} />
      <Path d="M-9 -17 H12" stroke={paint.ink} strokeWidth={6} strokeDasharray="5 4" />
    </G>
  );
}
