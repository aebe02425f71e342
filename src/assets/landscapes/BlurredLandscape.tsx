import { Defs, Ellipse, G, LinearGradient, RadialGradient, Rect, Stop } from 'react-native-svg';

import type { SeasonName } from '../mrBrevan/seasons';
import { useDrawingId } from '../useDrawingId';
import { SUN } from './Landscape';
import { looks } from './looks';
import { Mist } from './Mist';

/** Looks like `Landscape` out of focus, but is drawn in soft colours, because a real blur would be far slower on a phone. */
export function BlurredLandscape({ season, height }: { season: SeasonName; height: number }) {
  const { sky, sun, farHills, nearHills, trees } = looks[season];
  const id = useDrawingId();
  return (
    <G>
      <Defs>
        <LinearGradient
          id={`air${id}`}
          gradientUnits="userSpaceOnUse"
          x1={0}
          y1={0}
          x2={0}
          y2={580}
        >
          <Stop offset="0" stopColor={sky[0]} />
          <Stop offset="0.32" stopColor={sky[1]} />
          <Stop offset="0.56" stopColor={sky[2]} />
          <Stop offset="0.66" stopColor={farHills} />
          <Stop offset="0.76" stopColor={nearHills} />
        </LinearGradient>
        <RadialGradient id={`sun${id}`}>
          <Stop offset="0" stopColor={sun} />
          <Stop offset="0.4" stopColor={sun} stopOpacity="0.8" />
          <Stop offset="1" stopColor={sun} stopOpacity="0" />
        </RadialGradient>
        <LinearGradient id={`woods${id}`} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={trees.crown} stopOpacity="0" />
          <Stop offset="0.5" stopColor={trees.crown} stopOpacity="0.45" />
          <Stop offset="1" stopColor={trees.crown} stopOpacity="0" />
        </LinearGradient>
      </Defs>
      <Rect width={390} height={height} fill={`url(#air${id})`} />
      <Ellipse cx={SUN.x} cy={SUN.y} rx={64} ry={64} fill={`url(#sun${id})`} />
      <Rect y={300} width={390} height={160} fill={`url(#woods${id})`} />
      <Mist from={450} to={height} />
    </G>
  );
}
