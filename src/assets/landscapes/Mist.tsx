import { Defs, G, LinearGradient, Rect, Stop } from 'react-native-svg';

import { ColorPalette } from '@/theme';

import { useDrawingId } from '../useDrawingId';

/** Fades a landscape into the white page below it, and extends a little beyond its edge. */
export function Mist({ from, to }: { from: number; to: number }) {
  const id = useDrawingId();
  return (
    <G>
      <Defs>
        <LinearGradient id={id} gradientUnits="userSpaceOnUse" x1={0} y1={from} x2={0} y2={to}>
          <Stop offset="0" stopColor={ColorPalette.white} stopOpacity="0" />
          <Stop offset="1" stopColor={ColorPalette.white} />
        </LinearGradient>
      </Defs>
      <Rect y={from} width={390} height={to - from + 4} fill={`url(#${id})`} />
    </G>
  );
}
