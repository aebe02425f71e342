/*
 * Draws the two promotion pictures from plain shapes, each on a pale disc that fills its square.
 * The shapes are stacked from back to front, so their order matters.
 */
import { Circle, G, Line, Path, Rect } from 'react-native-svg';

import { ColorPalette } from '@/theme';

/** Both pictures in this file are drawn on a disc of 70 by 70. */
export function GlassOfBeer() {
  // The handle comes before the glass, which hides its open ends at x = 46. The foam comes last
  // and covers the rim at y = 24.
  return (
    <G>
      <Circle cx={35} cy={35} r={35} fill={ColorPalette.lightBlue50} />
      <Path
        d="M46 32 H50 A5 5 0 0 1 55 37 V43 A5 5 0 0 1 50 48 H46"
        fill="none"
        stroke={ColorPalette.darkBlue900}
        strokeWidth={3.5}
      />
      <Rect x={21} y={24} width={26} height={32} rx={4} fill={ColorPalette.yellow600} />
      <G stroke={ColorPalette.yellow300} strokeWidth={3} strokeLinecap="round">
        <Line x1={28} y1={36} x2={28} y2={49} />
        <Line x1={34} y1={36} x2={34} y2={49} />
        <Line x1={40} y1={36} x2={40} y2={49} />
      </G>
      <G fill={ColorPalette.white}>
        <Rect x={19} y={20} width={30} height={10} rx={5} />
        <Circle cx={26} cy={20} r={6} />
        <Circle cx={34} cy={17} r={7} />
        <Circle cx={42} cy={20} r={6} />
      </G>
    </G>
  );
}

export function WifiOnPhone() {
  // The dot of the Wi-Fi sign is a line of length 0.01. Its round caps turn it into a spot as wide
  // as the stroke, 3 units.
  return (
    <G>
      <Circle cx={35} cy={35} r={35} fill={ColorPalette.lightBlue50} />
      <Rect x={21} y={12} width={28} height={46} rx={5} fill={ColorPalette.darkBlue900} />
      <Rect x={24} y={16} width={22} height={36} rx={2} fill={ColorPalette.white} />
      <G fill="none" stroke={ColorPalette.lightBlue700} strokeWidth={3} strokeLinecap="round">
        <Path d="M28 32 A10 10 0 0 1 42 32" />
        <Path d="M31.5 36.5 A5 5 0 0 1 38.5 36.5" />
        <Line x1={35} y1={41} x2={35} y2={41.01} />
      </G>
    </G>
  );
}
