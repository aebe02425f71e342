/*
 * Builds the scenes for three western airports from shared scenery and from landmarks drawn here.
 * Each scene lists its pieces from back to front, so distant skylines and hills come before
 * streets, water and palms. Local drawings return plain SVG shapes with no state or props. The
 * sign also relies on signLetters, whose result is used directly as path data.
 */
import { G, Path } from 'react-native-svg';

import { ColorPalette } from '@/theme';

import type { Scene } from '../scene';
import { RedBridge } from '../things/bridges';
import { Hills, NightStreet, Street, Water } from '../things/lands';
import { signLetters } from '../things/signLetters';
import { paint } from '../things/paint';
import { TallPalm } from '../things/plants';
import { BigWheel } from '../things/rides';
import { Downtown } from '../things/skylines';
import { Sailboat } from '../things/vessels';

/**
 * Position in the list decides what covers what: in SFO the Fog follows RedBridge and Water so
 * that it veils them, and the Sailboat comes after it, near the opening in the fog banks.
 */
export const americanWest = {
  LAS: {
    sky: 'night',
    things: [
      [Strip],
      [BigWheel, 84, 0, 0.9],
      [NightStreet],
      [VegasSign, -30, 14, 1.15],
      [TallPalm, 146, 14, 0.9],
    ],
  },
  LAX: {
    sky: 'evening',
    things: [
      [Downtown, 60, 0, 0.8],
      [Observatory, -50, 0, 1.25],
      [Street],
      [TallPalm, 70, 14],
      [TallPalm, 102, 18, 1.2],
      [TallPalm, 140, 24, 1.4],
    ],
  },
  SFO: { sky: 'morning', things: [[Hills], [RedBridge], [Water], [Fog], [Sailboat, 10, 16]] },
} satisfies Record<string, Scene>;

/**
 * Blocks reach down to y = 2, and NightStreet follows this drawing in the list. Window strokes
 * start at -4 and end 4 below the roof, so a block raised from -40 to -50 needs its lines extended
 * from -36 to -46. The red tower stands between two blocks, and its wide top clears the lower one
 * on its right.
 */
function Strip() {
  return (
    <G>
      <Path
        d="M-160 2 V-40 H-132 V2 Z M-86 2 V-34 H-58 V2 Z M96 2 V-46 H124 V2 Z"
        fill={ColorPalette.purple700}
      />
      <Path
        d="M-130 2 V-58 H-106 V2 Z M60 2 V-30 H92 V2 Z M128 2 V-34 H160 V2 Z"
        fill={ColorPalette.purple800}
      />
      <Path
        d="M-153 -4 V-36 M-146 -4 V-36 M-139 -4 V-36 M-122 -4 V-54 M-114 -4 V-54 M-78 -4 V-30 M-68 -4 V-30 M68 -4 V-26 M78 -4 V-26 M103 -4 V-42 M110 -4 V-42 M117 -4 V-42 M136 -4 V-30 M146 -4 V-30"
        stroke={ColorPalette.yellow300}
        strokeWidth={3}
        strokeDasharray="3 4"
      />
      <Path
        d="M-98 2 L-96 -84 H-90 L-88 2 Z M-103 -84 L-98 -92 H-88 L-83 -84 L-90 -78 H-96 Z"
        fill={ColorPalette.red300}
      />
      <Path d="M-93 -92 V-108" stroke={ColorPalette.red300} strokeWidth={2} />
    </G>
  );
}

/**
 * The panel outline is written twice, once filled and once stroked, and both copies must stay
 * equal. Dashes of 0.1 with round caps become dots 4 across, spaced 6 apart, like a row of bulbs;
 * with flat caps they would shrink to slivers. The lettering is scaled before it is moved, so the
 * translate values are in the sign's own units, and stroke widths scale too: 1.2 at 2.25 draws as
 * 2.7.
 */
function VegasSign() {
  return (
    <G>
      <Path d="M-18 0 V-66 M18 0 V-66" stroke={ColorPalette.steelGrey100} strokeWidth={4} />
      <Path
        d="M-44 -52 L-30 -72 Q0 -80 30 -72 L44 -52 L28 -32 Q0 -22 -28 -32 Z"
        fill={paint.white}
      />
      <Path
        d="M-44 -52 L-30 -72 Q0 -80 30 -72 L44 -52 L28 -32 Q0 -22 -28 -32 Z"
        fill="none"
        stroke={paint.gold}
        strokeWidth={4}
        strokeDasharray="0.1 5.9"
        strokeLinecap="round"
      />
      <Path
        d="M0 -104 L1.5 -93.6 L5.9 -95.9 L3.6 -91.5 L14 -90 L3.6 -88.5 L5.9 -84.1 L1.5 -86.4 L0 -76 L-1.5 -86.4 L-5.9 -84.1 L-3.6 -88.5 L-14 -90 L-3.6 -91.5 L-5.9 -95.9 L-1.5 -93.6 Z"
        fill={paint.red}
      />
      <G fill="none" strokeWidth={1.2}>
        <G transform="translate(-11, -70) scale(1.4)">
          <Path d={signLetters('LAS')} stroke={ColorPalette.lightBlue700} />
        </G>
        <G transform="translate(-29, -57) scale(2.25)">
          <Path d={signLetters('VEGAS')} stroke={paint.red} />
        </G>
      </G>
      <Path d="M-18 -37 H18" stroke={ColorPalette.lightBlue700} strokeWidth={2.5} />
    </G>
  );
}

/**
 * The building starts at -28, 2 below the hill's flat crest at -30, so it looks set into the
 * ground rather than floating. The window row has a period of 8 and spans 86, giving eleven
 * windows from -42 to 41.
 */
function Observatory() {
  return (
    <G>
      <Path
        d="M-190 20 C-130 10 -90 -28 -40 -30 H50 C90 -26 130 8 190 20 Z"
        fill={ColorPalette.green700}
      />
      <Path
        d="M-46 -28 V-44 H-18 V-28 Z M18 -28 V-44 H46 V-28 Z M-18 -28 V-50 H18 V-28 Z"
        fill={paint.white}
      />
      <Path
        d="M-13 -50 C-13 -68 13 -68 13 -50 Z M-42 -44 C-42 -54 -24 -54 -24 -44 Z M24 -44 C24 -54 42 -54 42 -44 Z"
        fill={paint.steelShade}
      />
      <Path d="M-42 -36 H44" stroke={paint.steel} strokeWidth={8} strokeDasharray="3 5" />
    </G>
  );
}

/**
 * Round caps add half the stroke width, 6.5, to both ends, so the lower banks leave a clear gap
 * from -53.5 to 53.5 rather than the full 120. No fill is needed because straight lines enclose no
 * area.
 */
function Fog() {
  return (
    <Path
      d="M-230 2 H-60 M-170 -9 H-96 M60 2 H230 M84 -9 H150"
      stroke={paint.white}
      strokeWidth={13}
      strokeLinecap="round"
      opacity={0.85}
    />
  );
}
