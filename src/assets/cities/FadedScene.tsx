import type { ReactNode } from 'react';
import { Defs, G, LinearGradient, Rect, Stop } from 'react-native-svg';

import { ColorPalette } from '@/theme';

import { useDrawingId } from '../useDrawingId';
import type { SkyName } from './scene';
import { EDGE } from './things/lands';

interface FadedSceneProps {
  sky: SkyName;
  children: ReactNode;
}

/** Fades a city so that dark text is readable on it, or white text at night. At the bottom, the city fades into a white page. */
export function FadedScene({ sky, children }: FadedSceneProps) {
  const id = useDrawingId();
  const color = sky === 'night' ? ColorPalette.darkBlue900 : ColorPalette.white;
  return (
    <G>
      {children}
      <Defs>
        <LinearGradient id={id} gradientUnits="userSpaceOnUse" x1={0} y1={-180} x2={0} y2={50}>
          <Stop offset="0.1" stopColor={color} stopOpacity="0.3" />
          <Stop offset="0.4" stopColor={color} stopOpacity="0.6" />
          <Stop offset="0.8" stopColor={color} stopOpacity="0.6" />
          <Stop offset="1" stopColor={ColorPalette.white} />
        </LinearGradient>
      </Defs>
      <Rect x={-EDGE} y={-EDGE} width={2 * EDGE} height={2 * EDGE} fill={`url(#${id})`} />
    </G>
  );
}
