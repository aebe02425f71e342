/*
 * Draws boats and aircraft in fixed colours that do not depend on the air. The boats have their
 * waterline near zero and hulls that reach 4 to 8 below it. In each drawing the order of the paths
 * matters, because later ones hide the seams and ends of earlier ones.
 */
import { G, Path } from 'react-native-svg';

import { ColorPalette } from '@/theme';

import { paint } from './paint';

/**
 * No mast is drawn; the gap of 4 between the sails stands for it.
 */
export function Sailboat() {
  return (
    <G>
      <Path d="M-2 -6 V-44 L-22 -8 Z" fill={paint.white} />
      <Path d="M2 -6 V-38 L17 -8 Z" fill={ColorPalette.red300} />
      <Path d="M-20 -4 H20 L13 5 H-14 Z" fill={paint.ink} />
    </G>
  );
}

/**
 * The sails leave gaps around x -14 and 12, so the masts stay visible although they are painted
 * first.
 */
export function Schooner() {
  return (
    <G>
      <Path d="M-14 -8 V-64 M12 -8 V-70" stroke={paint.trunk} strokeWidth={2} />
      <Path
        d="M-16 -10 H-38 L-30 -44 L-16 -56 Z M10 -10 H-10 L-8 -48 L10 -62 Z M14 -10 V-58 L36 -10 Z M38 -10 L18 -56 L48 -12 Z"
        fill={paint.white}
      />
      <Path d="M-42 -7 Q0 -2 50 -12 L36 5 H-32 Z" fill={paint.ink} />
      <Path d="M-40 -5 Q0 0 46 -9" fill="none" stroke={paint.gold} strokeWidth={1.5} />
    </G>
  );
}

/**
 * The hull starts at -9 and the cabin ends at -8. This overlap of 1 keeps the background from
 * showing between them. The upper window line is 25 long with a period of 9, which gives three
 * windows.
 */
export function Ferry() {
  return (
    <G>
      <Path d="M-30 -8 V-20 H28 V-8 Z M-18 -20 V-29 H16 V-20 Z" fill={paint.white} />
      <Path
        d="M-25 -14 H25 M-13 -25 H12"
        stroke={paint.steel}
        strokeWidth={4}
        strokeDasharray="6 3"
      />
      <Path d="M2 -29 v-8 h7 v8 Z" fill={paint.gold} />
      <Path d="M-38 -9 H36 L30 4 H-32 Z" fill={ColorPalette.red500} />
    </G>
  );
}

/**
 * The hull comes last and covers the lower ends of both deckhouses.
 */
export function Freighter() {
  return (
    <G>
      <Path d="M46 -8 V-28 H62 V-8 Z M-62 -8 V-20 H-52 V-8 Z" fill={paint.white} />
      <Path d="M54 -28 v-8 h6 v8 Z" fill={paint.ink} />
      <Path d="M-46 -8 H42" stroke={ColorPalette.orange300} strokeWidth={4} strokeDasharray="9 3" />
      <Path d="M-72 -10 L-68 6 H66 L70 -8 Z" fill={paint.redShade} />
    </G>
  );
}

/**
 * The blue part lies on the white hull and shares its bottom edge from 42 to -46. Its upper
 * corners sit on the slanted ends of the hull, so a new hull shape needs new corners here.
 */
export function Yacht() {
  return (
    <G>
      <Path d="M-40 -12 L-28 -24 H26 L30 -12 Z M-18 -24 L-8 -34 H16 L20 -24 Z" fill={paint.white} />
      <Path d="M-28 -18 H24 M-8 -29 H14" stroke={paint.ink} strokeWidth={4.5} />
      <Path d="M4 -34 L7 -46 H11 L12 -34" fill="none" stroke={paint.steel} strokeWidth={1.8} />
      <Path d="M-66 -15 Q-20 -11 46 -13 L42 5 H-46 Z" fill={paint.white} />
      <Path d="M-57 -6 Q-10 -3 44 -5 L42 5 H-46 Z" fill={ColorPalette.lightBlue800} />
    </G>
  );
}

/**
 * The sails are painted over the masts, and the flag hangs from the top of the middle mast at -74,
 * the tallest of the three.
 */
export function PirateShip() {
  return (
    <G>
      <Path d="M-16 -12 V-66 M16 -12 V-60 M0 -12 V-74" stroke={paint.trunk} strokeWidth={2} />
      <Path
        d="M-30 -24 Q-18 -30 -4 -24 L-6 -46 Q-16 -50 -28 -46 Z M-12 -32 Q2 -38 14 -32 L12 -58 Q0 -62 -10 -58 Z M6 -22 Q16 -28 30 -22 L28 -44 Q18 -48 8 -44 Z"
        fill={paint.white}
      />
      <Path d="M0 -74 h14 v8 h-14 Z" fill={paint.ink} />
      <Path d="M-44 -22 L-34 -10 H32 L36 -20 H44 L36 6 H-30 Z" fill={ColorPalette.warmGrey700} />
      <Path d="M-34 -4 H36" stroke={paint.gold} strokeWidth={2} />
    </G>
  );
}

export function Canoe() {
  // Both edges meet at the raised ends, 8 above zero. The upper edge sinks to 0 in the middle and
  // the lower one to 8.
  return (
    <G>
      <Path d="M-30 -8 Q-24 0 0 0 Q24 0 30 -8 Q28 8 0 8 Q-28 8 -30 -8 Z" fill={paint.red} />
    </G>
  );
}

/**
 * The undersides of the floats are at 15, not near zero as with the boats, so its y in a scene has
 * to allow for that. The struts come first and vanish behind the body and the floats.
 */
export function SeaPlane() {
  return (
    <G>
      <Path d="M-8 10 L-4 0 M14 10 L10 0" stroke={paint.steelShade} strokeWidth={1.8} />
      <Path
        d="M-34 -4 L-40 -18 H-31 L-20 -7 Z M-12 -13 h34 a2 2 0 0 1 0 4 h-34 a2 2 0 0 1 0 -4 Z"
        fill={paint.red}
      />
      <Path
        d="M-36 -5 C-12 -12 14 -12 26 -7 C32 -5 32 1 26 3 H0 C-16 3 -30 0 -36 -5 Z"
        fill={paint.white}
      />
      <Path d="M4 -9.5 H18 L22 -4 H4 Z" fill={paint.steelShade} />
      <Path d="M-22 9 H26 L20 15 H-14 Z" fill={paint.gold} />
      <Path d="M32 -11 V8" stroke={paint.ink} strokeWidth={1.6} />
    </G>
  );
}

/** A climbing aircraft in the airline's colours. */
export function Airliner() {
  // The paths describe level flight with the nose on the right. A negative angle turns
  // anticlockwise here and lifts the nose at x 76 by about 13. The fin is painted before the body,
  // which hides its root, while the near wing and the engine come after it. The gold wing tip
  // shares the edge from -14 to -25 at y 32 with the wing, so they must move together.
  return (
    <G transform="rotate(-10)">
      <Path d="M-56 -4 L-72 -40 H-55 L-30 -12 Z" fill={paint.gold} />
      <Path
        d="M-62 0 C-58 -10 -40 -13 -20 -13 H44 C62 -13 74 -5 76 1 C70 8 56 10 40 10 H-14 C-36 10 -54 6 -62 0 Z"
        fill={paint.white}
      />
      <Path
        d="M-47 6 C-20 8 30 8 75 2.5 C69 8 56 10 40 10 H-14 C-28 10 -39 8.6 -47 6 Z"
        fill={paint.ink}
      />
      <Path d="M-34 -4 H50" stroke={paint.glassShade} strokeWidth={3.2} strokeDasharray="3 3.4" />
      <Path d="M60 -9.5 Q67 -7 71 -3.5 H58 Z" fill={paint.ink} />
      <Path d="M6 12 h18 a4.5 4.5 0 0 1 0 9 h-18 Z" fill={paint.ink} />
      <Path d="M40 2 L-14 32 H-25 L12 2 Z M-46 -3 L-74 6 H-66 L-36 0 Z" fill={paint.steel} />
      <Path d="M-14 32 H-25 L-31 22 H-27 Z" fill={paint.gold} />
    </G>
  );
}
