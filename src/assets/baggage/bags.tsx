/*
 * Draws three bags as plain shapes, later shapes covering earlier ones. The two suitcases share
 * Wheels and Ribs and pass them positions that fit their own bodies.
 */
import { G, Line, Path, Rect } from 'react-native-svg';

import { ColorPalette } from '@/theme';

const { darkBlue900, darkBlue500, darkBlue300, lightBlue400, lightBlue600, lightBlue200 } =
  ColorPalette;
const { yellow600, yellow800, white } = ColorPalette;

// Each bag is drawn in an area of 100 by 100.

export function BagForPersonalItems() {
  // The flap follows the slanted sides of the bag. These move out by 6 over a height of 42, so 16
  // below the top the right edge is at 78 + 2.3 = 80.3.
  return (
    <G>
      <Path
        d="M37 42 V33 A13 13 0 0 1 63 33 V42"
        fill="none"
        stroke={darkBlue500}
        strokeWidth={5}
      />
      <Path d="M22 40 H78 L84 82 A6 6 0 0 1 78 88 H22 A6 6 0 0 1 16 82 Z" fill={yellow600} />
      <Path d="M22 40 H78 L80.3 56 H19.7 Z" fill={yellow800} />
      <Rect x={44} y={51} width={12} height={11} rx={3} fill={white} />
    </G>
  );
}

/**
 * The handle and wheels come before the body, which hides their inner ends. The body ends at 88
 * and the wheels at 95, so 7 of each wheel shows.
 */
export function CarryOnBag() {
  return (
    <G>
      <Path d="M39 34 V12 H61 V34" fill="none" stroke={darkBlue300} strokeWidth={4} />
      <Wheels left={33} right={61} />
      <Rect x={26} y={32} width={48} height={56} rx={8} fill={lightBlue400} />
      <Ribs color={lightBlue200} places={[38, 50, 62]} top={42} bottom={64} />
      <Rect x={34} y={71} width={32} height={10} rx={3} fill={lightBlue600} />
    </G>
  );
}

export function CheckedBag() {
  // The yellow label comes last because it covers the upper part of the rib at 69.
  return (
    <G>
      <Path d="M40 18 V9 H60 V18" fill="none" stroke={darkBlue300} strokeWidth={5} />
      <Wheels left={26} right={68} />
      <Rect x={18} y={16} width={64} height={74} rx={9} fill={darkBlue500} />
      <Ribs color={darkBlue300} places={[31, 43.7, 56.3, 69]} top={27} bottom={79} />
      <Path d="M60 16 V44 L66 38 L72 44 V16 Z" fill={yellow600} />
    </G>
  );
}

function Wheels({ left, right }: { left: number; right: number }) {
  return (
    <G fill={darkBlue900}>
      <Rect x={left} y={84} width={6} height={11} rx={3} />
      <Rect x={right} y={84} width={6} height={11} rx={3} />
    </G>
  );
}

interface RibsProps {
  color: string;
  places: readonly number[];
  top: number;
  bottom: number;
}

/**
 * The position is also the key, so the places must differ. The round ends add 1.5 beyond top and
 * bottom.
 */
function Ribs({ color, places, top, bottom }: RibsProps) {
  return (
    <G stroke={color} strokeWidth={3} strokeLinecap="round">
      {places.map(x => (
        <Line key={x} x1={x} y1={top} x2={x} y2={bottom} />
      ))}
    </G>
  );
}
