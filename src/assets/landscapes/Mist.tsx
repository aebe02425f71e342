import { Defs, G, LinearGradient, Rect, Stop } from 'react-native-svg';

import { ColorPalette } from '@/theme';

/** Lets a landscape end in the white of the page below it. */
export function Mist({ from, to }: { from: number; to: number }) {
  return (
    <G>
      <Defs>
        <LinearGradient id="mist" x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={ColorPalette.white} stopOpacity="0" />
          <Stop offset="1" stopColor={ColorPalette.white} />
        </LinearGradient>
      </Defs>
      <Rect y={from} width={390} height={to - from} fill="url(#mist)" />
    </G>
  );
}
