/*
 * Draws the wing, the galley and the seat for the cabin pictures. The galley takes its colours as
 * props, while the wing and the seat have fixed ones. In each drawing the order of the shapes
 * matters, since later ones lie on top.
 */
import { Circle, G, Line, Path, Rect } from 'react-native-svg';

import { ColorPalette } from '@/theme';

const { darkBlue50, darkBlue100, darkBlue200, darkBlue300, white } = ColorPalette;
const { grey200, grey300, grey400 } = ColorPalette;

/** The visible part of the left wing beside the cabin, 16 by 275, swept towards the tail. */
export function Wing() {
  // The outline runs from 17 to -1, beyond both sides of the 16 wide frame. The stroke at the tip
  // therefore lies outside it, and the side next to the cabin is left open, so the wing seems to
  // continue.
  return (
    <G stroke={darkBlue100} strokeWidth={2}>
      <Path d="M17 4 L-1 26 V262 L17 272" fill={white} />
      <Path d="M17 228 L-1 220" />
    </G>
  );
}

interface GalleyColors {
  counter: string;
  line: string;
  things: string;
}

export const galleyColors: Record<'colorful' | 'grey', GalleyColors> = {
  colorful: { counter: darkBlue50, line: darkBlue200, things: darkBlue300 },
  grey: { counter: grey200, line: grey300, things: grey400 },
};

/**
 * Extends the colours so that a whole set can be spread into the props.
 */
interface GalleyProps extends GalleyColors {
  /** The galley is on the right, where the walls of the cabin start to narrow. */
  isInNose?: boolean;
}

/** A counter of 112 by 40, with a pot, an oven and a cup. */
export function Galley({ counter, line, things, isInNose = false }: GalleyProps) {
  // Radius of the upper right corner. With 26, the top edge ends at 85 and the curve meets the
  // right side at 27. That side runs down to 31, so a radius above 30 would make the line turn
  // back.
  const corner = isInNose ? 26 : 8;
  return (
    <G fill="none" stroke={things} strokeWidth={1.8} strokeLinecap="round" strokeLinejoin="round">
      <Path
        d={`M9 1 H${111 - corner} A${corner} ${corner} 0 0 1 111 ${1 + corner} V31 A8 8 0 0 1 103 39 H9 A8 8 0 0 1 1 31 V9 A8 8 0 0 1 9 1 Z`}
        fill={counter}
        stroke={line}
      />
      <Line x1={38} y1={8} x2={38} y2={32} stroke={line} />
      <Line x1={74} y1={8} x2={74} y2={32} stroke={line} />
      <Path d="M14 13 H25 L27 29 H12 Z M25.5 17 H28 A3 3 0 0 1 29 23 H26.3 M17 9.5 H22" />
      <Rect x={48} y={11} width={16} height={18} rx={2.5} />
      <Path d="M53 15.5 H59 M53 24 H59" />
      <Path d="M85 14 H97 V21 A6 6 0 0 1 85 21 Z M97 16 H99 A2.6 2.6 0 0 1 99 22 H96.6 M83 30 H99" />
    </G>
  );
}

const { warmGrey700, warmGrey600, warmGrey500, warmGrey400, yellow600, lightBlue100 } =
  ColorPalette;

/** A seat of brown leather with its table out, 200 by 190. */
export function SeatWithDrink() {
  // The legs start at 150, under the seat that ends at 152, so no gap shows. The glass stands at
  // 80, the top of the table. Its sides move in by 3.5 over 32, so the surface of the drink, 12
  // below the rim, ends at 166 - 1.3 = 164.7.
  return (
    <G>
      <Rect x={10} y={182} width={180} height={5} rx={2.5} fill={darkBlue100} />
      <Path d="M64 150 L58 183 M122 150 L128 183" stroke={darkBlue200} strokeWidth={7} />
      <Path
        d="M38 26 A17 17 0 0 1 71 20 L88 118 H132 A17 17 0 0 1 132 152 H72 A20 20 0 0 1 52 136 Z"
        fill={warmGrey600}
      />
      <Path d="M42 30 A13 13 0 0 1 67 24 L72 52 L46 57 Z" fill={warmGrey500} />
      <Path d="M90 118 H132 A17 17 0 0 1 146 126 H82 Z" fill={warmGrey500} />
      <Path d="M56 76 L66 132" stroke={warmGrey700} strokeWidth={3} strokeLinecap="round" />
      <Rect x={74} y={92} width={56} height={11} rx={5.5} fill={warmGrey700} />
      <Path d="M154 88 V104 H118" stroke={darkBlue200} strokeWidth={5} fill="none" />
      <Rect x={122} y={80} width={66} height={7} rx={3.5} fill={darkBlue100} />
      <Path d="M140 48 H166 L162.5 80 H143.5 Z" fill={lightBlue100} />
      <Path d="M141.4 60 H164.7 L162.5 80 H143.5 Z" fill={yellow600} />
      <Path d="M156 62 L168 34" stroke={warmGrey400} strokeWidth={3} strokeLinecap="round" />
      <Circle cx={142} cy={50} r={7} fill={yellow600} stroke={white} strokeWidth={2} />
    </G>
  );
}
