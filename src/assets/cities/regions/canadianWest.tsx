/*
 * Holds the scenes for five airports in western Canada and the buildings and animals drawn for
 * them. A scene starts with its farthest layer and ends with its nearest, and the local drawings
 * slot in between shared mountains, meadows and water. Most local drawings paint a light
 * silhouette, then a darker right side over it, then lines for windows. Repeated shapes, such as
 * sails and glass panes, are generated as path strings rather than written out.
 */
import { Ellipse, G, Path, Rect } from 'react-native-svg';

import { ColorPalette } from '@/theme';

import type { Scene } from '../scene';
import { MastBridge } from '../things/bridges';
import { Hills, Meadow, Mountains, Water } from '../things/lands';
import { paint } from '../things/paint';
import { FallTrees, Firs, GoldTrees, Trees } from '../things/plants';
import { Downtown, SmallTown } from '../things/skylines';
import { SeaPlane } from '../things/vessels';

/**
 * Whether a piece comes before or after the ground layer decides if its foot is covered. In YVR,
 * GlassTowers precede Water and SailRoofs follow it, which puts the towers on the far shore and
 * the sails in front.
 */
export const canadianWest = {
  YWG: {
    sky: 'day',
    things: [
      [SmallTown],
      [MastBridge, -60],
      [Meadow],
      [GlassCloud, 96, 8],
      [Trees, 20, 8, 0.8],
      [Water, 0, 10],
    ],
  },
  YYC: {
    sky: 'day',
    things: [
      [Mountains],
      [Downtown, 20, 0, 0.8],
      [RedTopTower, -50, 2],
      [SaddleRoof, 50, 4],
      [Meadow],
      [Trees, 130, 8],
      [Firs, -130, 8],
    ],
  },
  YEG: {
    sky: 'morning',
    things: [
      [Downtown],
      [Meadow],
      [GoldTrees, -140, 8],
      [GlassPyramids, -10, 10],
      [FallTrees, 130, 10],
    ],
  },
  YVR: {
    sky: 'day',
    things: [[Mountains], [GlassTowers, 60], [Water], [SailRoofs, -50, 4], [SeaPlane, 100, 14]],
  },
  YYJ: {
    sky: 'morning',
    things: [[Hills], [DomedParliament, -30], [Meadow], [Water, 0, 10], [Orca, 80, 20]],
  },
} satisfies Record<string, Scene>;

/** A museum under sails of glass, with a spire above them. */
function GlassCloud() {
  // The spire is painted first and ends at -30, 4 above the stone base; the two glass sails drawn
  // later cover that gap. The left sail goes over the right one, and the thin ribs go on last.
  return (
    <G>
      <Path d="M-8 -30 L-4 -92 L4 -98 L10 -30 Z" fill={paint.glass} />
      <Path d="M3 -30 V-97 L4 -98 L10 -30 Z" fill={paint.glassShade} />
      <Path d="M-30 0 V-26 H52 V0 Z" fill={paint.stoneDark} />
      <Path
        d="M-14 0 C-10 -30 14 -46 34 -40 C54 -34 62 -16 62 0 Z"
        fill={ColorPalette.lightBlue500}
      />
      <Path d="M-58 0 C-56 -32 -14 -54 24 -44 C6 -34 -4 -18 -2 0 Z" fill={paint.glassShade} />
      <Path
        d="M-55 -12 C-40 -24 -24 -24 -2 -10 M-48 -24 C-34 -34 -14 -34 4 -24 M-36 -36 C-20 -43 -4 -43 12 -36 M12 -30 C28 -34 44 -30 56 -20 M0 -14 C20 -20 44 -18 61 -8"
        fill="none"
        stroke={ColorPalette.lightBlue50}
        strokeWidth={1.5}
      />
    </G>
  );
}

/**
 * The pieces stack by shared heights: the flare runs from -72 to -84, the glass deck from -84 to
 * -91 and the cap from -91 to -97, so raising one means shifting those above it. The flare begins
 * 2 inside the shaft to hide the seam.
 */
function RedTopTower() {
  return (
    <G>
      <Path d="M-6 0 L-4 -74 H4 L6 0 Z" fill={paint.stoneShade} />
      <Path d="M1 0 V-74 H4 L6 0 Z" fill={paint.stoneDark} />
      <Path d="M-5 -72 L-12 -84 H12 L5 -72 Z M-11 -91 L-6 -97 H6 L11 -91 Z" fill={paint.red} />
      <Rect x={-13} y={-91} width={26} height={7} rx={2} fill={ColorPalette.lightBlue50} />
      <Path d="M0 -97 V-112" stroke={paint.redShade} strokeWidth={2} />
    </G>
  );
}

/**
 * A quadratic curve reaches only halfway to its control point, so the roof's top edge, from -31
 * with a control at -2, dips to -16.5 in the middle. The lower edge dips to -10, and the wall's to
 * -12, which keeps the wall tucked behind the roof.
 */
function SaddleRoof() {
  return (
    <G>
      <Path d="M-42 0 L-48 -26 Q0 2 48 -26 L42 0 Z" fill={paint.stoneShade} />
      <Path d="M-50 -31 Q0 -2 50 -31 L48 -24 Q0 4 -48 -24 Z" fill={paint.white} />
      <Path d="M-38 -5 H40" stroke={paint.steel} strokeWidth={5} strokeDasharray="4 3" />
    </G>
  );
}

/**
 * The numbers given to panes must match the triangles above: the first spans -78 to -14 with its
 * tip at -46, hence x = -46, half = 32 and height = 46. The three strings can simply be joined
 * because each opens with its own move command.
 */
function GlassPyramids() {
  return (
    <G>
      <Path
        d="M-78 0 L-46 -46 L-14 0 Z M-24 0 L14 -58 L52 0 Z M42 0 L67 -36 L92 0 Z"
        fill={ColorPalette.lightBlue50}
      />
      <Path
        d="M-34 0 L-46 -46 L-14 0 Z M28 0 L14 -58 L52 0 Z M76 0 L67 -36 L92 0 Z"
        fill={paint.glass}
      />
      <Path
        d={panes(-46, 32, 46) + panes(14, 38, 58) + panes(67, 25, 36)}
        stroke={paint.steel}
        strokeWidth={1}
        fill="none"
      />
    </G>
  );
}

/** Returns the path of a glass pyramid. Bars divide it at a third and at two thirds, parallel to each side. */
function panes(x: number, half: number, height: number): string {
  // The level bars widen in step with their distance from the tip, so their ends land on the
  // sloping sides. With x = -46, half = 32 and height = 46, a third is about 10.7: bar 1 lies at
  // about -30.7 and reaches 10.7 either way, bar 2 at about -15.3 and reaches 21.3.
  const third = half / 3;
  const bars = [1, 2].map(
    n =>
      `M${x - third * n} ${-height + (height / 3) * n} H${x + third * n} M${x - half + 2 * third * n} 0 L${x - third * (3 - n) + third * n} ${(-height / 3) * n} M${x + half - 2 * third * n} 0 L${x + third * (3 - n) - third * n} ${(-height / 3) * n}`,
  );
  // Only the outer triangle is closed; the bars are separate open pieces, so the result is meant
  // to be stroked without a fill.
  return `M${x - half} 0 L${x} ${-height} L${x + half} 0 Z${bars.join('')}`;
}

/**
 * Eight towers alternate between two fills with gaps of 2, so a wider tower means moving its
 * neighbours. Window lines are short dashes on an 8-wide stroke, which turns them into level
 * strips.
 */
function GlassTowers() {
  return (
    <G>
      <Path
        d="M-60 2 V-46 H-44 V2 Z M-22 2 V-60 H-6 V2 Z M30 2 V-54 H46 V2 Z M66 2 V-38 H82 V2 Z"
        fill={paint.glass}
      />
      <Path
        d="M-42 2 V-64 H-24 V2 Z M-4 2 V-44 H10 V2 Z M12 2 V-70 H28 V2 Z M48 2 V-48 H64 V2 Z"
        fill={paint.glassShade}
      />
      <Path
        d="M-52 -2 V-44 M-33 -2 V-60 M-14 -2 V-56 M20 -2 V-66 M38 -2 V-50 M56 -2 V-44 M74 -2 V-34"
        stroke={ColorPalette.lightBlue50}
        strokeWidth={8}
        strokeDasharray="1.5 4"
      />
    </G>
  );
}

/**
 * Sails are 24 apart but 32 wide, so neighbours overlap by 8. For x = -64 the sail runs from -64
 * to -32 with its peak at (-50, -42). The darker halves are one later path, so they also cover the
 * left foot of the next sail. The hall comes after both and hides the sail bases at -10.
 */
function SailRoofs() {
  return (
    <G>
      <Path
        d={[-64, -40, -16, 8, 32]
          .map(x => `M${x} -10 Q${x + 8} -26 ${x + 14} -42 Q${x + 22} -22 ${x + 32} -10 Z`)
          .join('')}
        fill={paint.white}
      />
      <Path
        d={[-64, -40, -16, 8, 32]
          .map(x => `M${x + 14} -10 V-42 Q${x + 22} -22 ${x + 32} -10 Z`)
          .join('')}
        fill={ColorPalette.darkBlue100}
      />
      <Path d="M-80 4 V-11 H72 L92 4 Z" fill={paint.white} />
      <Path d="M-76 -6 H74" stroke={paint.steel} strokeWidth={3} strokeDasharray="6 3" />
    </G>
  );
}

/**
 * A dome's top lies three quarters of the way from its base to its control height: -46 and -78
 * give -70, which is where the mast and the shading begin. Likewise -34 and -50 give -46 for the
 * right tower. Changing a control height means recalculating these values.
 */
function DomedParliament() {
  return (
    <G>
      <Path
        d="M-84 0 V-26 H84 V0 Z M-20 0 V-46 H20 V0 Z M-60 0 v-34 h18 v34 Z M42 0 v-34 h18 v34 Z"
        fill={paint.stoneShade}
      />
      <Path
        d="M6 0 V-46 H20 V0 Z M74 0 V-26 H84 V0 Z M52 0 v-34 h8 v34 Z M-50 0 v-34 h8 v34 Z"
        fill={paint.stoneDark}
      />
      <Path
        d="M-17 -46 C-17 -78 17 -78 17 -46 Z M-60 -34 C-60 -50 -42 -50 -42 -34 Z M42 -34 C42 -50 60 -50 60 -34 Z M-84 -26 C-84 -36 -72 -36 -72 -26 Z M72 -26 C72 -36 84 -36 84 -26 Z"
        fill={paint.copper}
      />
      <Path
        d="M4 -46 V-70 C12 -67 17 -60 17 -46 Z M52 -34 V-46 C57 -45 60 -41 60 -34 Z"
        fill={paint.copperShade}
      />
      <Path d="M0 -70 V-84" stroke={paint.gold} strokeWidth={3} strokeLinecap="round" />
      <Path
        d="M-78 -10 H-22 M24 -10 H80 M-14 -28 H16"
        stroke={paint.steel}
        strokeWidth={12}
        strokeDasharray="4 6"
      />
    </G>
  );
}

/**
 * The white line at y = 6 is drawn last and is wider than the body, so it covers the flat bottom
 * edge and reads as the water's surface.
 */
function Orca() {
  return (
    <G>
      <Path
        d="M-26 6 C-18 -8 -4 -10 2 -10 C4 -18 8 -24 14 -26 C12 -18 14 -12 18 -8 C26 -6 32 0 36 6 Z"
        fill={paint.ink}
      />
      <Ellipse cx={-12} cy={-2} rx={5} ry={2.2} fill={paint.white} />
      <Path d="M-34 6 H44" stroke={paint.white} strokeWidth={2.5} strokeLinecap="round" />
    </G>
  );
}
